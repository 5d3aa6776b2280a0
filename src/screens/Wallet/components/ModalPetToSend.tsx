/*
 * Lists the given pets in a sheet and reports the chosen one through onSelect. The sheet never
 * closes itself after a choice; the owner of isVisible has to do that.
 */
import type { Pet } from '@/api/types';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { useTexts } from '@/i18n/useTexts';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { verticalScale } from '@/theme/scaling';

type Props = { isVisible: boolean; onClose: () => void; pets: Pet[]; onSelect: (pet: Pet) => void };

/** Which pet leaves the wallet. */
export function ModalPetToSend({ isVisible, onClose, pets, onSelect }: Props) {
  const { t } = useTexts();
  const { isPetPlaying } = usePlay();
  // A hidden sheet gets an empty list, so no pet rows are built until it opens. A pet in play goes
  // by way of playablePetConfirmation, but both handlers end in the same onSelect. Refreshing is
  // off because the pets come from the caller and can't be reloaded here.
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={onClose}
      titleText={t('wallet.nft.withdraw')}
      modalHeight="75%"
      ownScroll
    >
      <PullToRefresh
        canRefresh={false}
        renderData={isVisible ? pets : []}
        renderItem={({ item }) => (
          <PetCollectionListItem
            border
            pet={item}
            onPressPet={() => onSelect(item)}
            playablePetConfirmation={isPetPlaying(item)}
            onPressPlayablePet={() => onSelect(item)}
            style={{ marginBottom: verticalScale(12) }}
          />
        )}
      />
    </ModalBottom>
  );
}
