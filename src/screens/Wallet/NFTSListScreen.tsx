/*
 * Lists the wallet's minted pets in a modal page and asks for fresh pet visits when the screen
 * gains focus. A press on a pet leaves the modal for that pet's details.
 */
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { List } from '@/components/lists/List/List';
import { careFlags } from '@/components/pets/PetCare/care';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { useCloseAnd } from '@/hooks/useCloseAnd';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { useMintedPets } from './useMintedPets';

/** All pets of the wallet. */
export function NFTSListScreen() {
  const { t } = useTexts();
  const { navigateToPetDetails } = useNavigation();
  const closeAnd = useCloseAnd();
  const { visitPets } = usePlay();
  const pets = useMintedPets();
  // The promise is dropped on purpose with void: the list draws from useMintedPets and doesn't
  // wait for the visits.
  useOnFocus(() => void visitPets());
  // The move to the details is handed to closeAnd as a callback instead of being called directly,
  // because this page is a modal that has to go first.
  return (
    <ModalPage title={t('wallet.nft.allNFTs')}>
      <List
        source={pets}
        renderItem={({ item }) => (
          <PetCollectionListItem
            border
            fromScreenModal
            pet={item}
            {...careFlags(item)}
            navigateBackOnUpgrade={ROUTES.WALLET_NFTS_MAIN}
            onPressPet={() => closeAnd(() => navigateToPetDetails(item))}
            style={{ marginHorizontal: scale(20), marginBottom: verticalScale(12) }}
          />
        )}
      />
    </ModalPage>
  );
}
