import Egg from '@assets/marks/breed-draft.svg';
import { memo } from 'react';
import { View } from 'react-native';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useNavigation } from '@/hooks/useNavigation';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { Draft } from '../gridItems';
import { type CardSize, DashedCard } from './DashedCard';

/** A pet that was bred and not yet minted. */
export const PetCollectionBreedDraftCard = memo(function PetCollectionBreedDraftCard({
  size,
  pet,
}: {
  size: CardSize;
  pet: Draft;
}) {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const { push } = useNavigation();
  return (
    <DashedCard
      size={size}
      label={t('ranks.rankLongTitle', { rank: rankTitle(pet.rank) })}
      debounceTime={2000}
      onPress={() => push(ROUTES.NFT_EVOLUTION_SUCCESS, { id: pet.id })}
    >
      <View style={corner}>
        <RankIcon slug={pet.rank} size={24} />
      </View>
      <Egg width={48} height={48} />
    </DashedCard>
  );
});

const corner = {
  position: 'absolute',
  top: 0,
  left: 0,
  width: 32,
  height: 32,
  alignItems: 'center',
  justifyContent: 'center',
} as const;
