import { MintPriceBackground } from '@/components/pets/MintPriceBackground/MintPriceBackground';
import { NewPetDetails } from '@/components/pets/NewPet/NewPetDetails';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { useMint } from '@/providers/MintProvider/MintProvider';
import { MintMysteryBox, MintWhiteList } from './MintBadge';

type Props = {
  /** Adds a button to each row. */
  onEditRankPress?: () => void;
  /** A mystery box pays. */
  isLootBox?: boolean;
};

/** The pet that is minted, with the price of its rank. */
export function TransactionDetailsMint({ onEditRankPress, isLootBox = false }: Props) {
  const { navigate } = useNavigation();
  const { rank, AIImage, savedPhoto, name } = useMint();
  const edit = () => navigate(AIImage ? ROUTES.MINT_SELECT_GENERATED_NFT : ROUTES.MINT_PET_EDIT_PHOTO);
  return (
    <NewPetDetails
      rank={rank?.slug}
      picture={AIImage?.url ?? savedPhoto?.url}
      name={name ?? ''}
      onEditRank={onEditRankPress}
      onEdit={onEditRankPress && edit}
    >
      {rank &&
        (rank.whitelistFreeMintsCount ? (
          <MintWhiteList amount={1} />
        ) : isLootBox ? (
          <MintMysteryBox amount={1} />
        ) : (
          <MintPriceBackground rank={rank} withMargin={false} />
        ))}
    </NewPetDetails>
  );
}
