import { View } from 'react-native';
import type { Pet } from '@/api/types';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { useTexts } from '@/i18n/useTexts';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { verticalScale } from '@/theme/scaling';

type Props = { isVisible: boolean; onClose: () => void; pets: Pet[]; onSelect: (pet: Pet) => void };

/** Which pet leaves the wallet. */
export function ModalPetToSend({ isVisible, onClose, pets, onSelect }: Props) {
  const { t } = useTexts();
  const { isPetPlaying } = usePlay();
  return (
    <ModalBottom isVisible={isVisible} onClose={onClose} titleText={t('wallet.nft.withdraw')} modalHeight="75%">
      <View style={{ gap: verticalScale(12), paddingBottom: verticalScale(24) }}>
        {isVisible &&
          pets.map(pet => (
            <PetCollectionListItem
              key={pet.id}
              border
              pet={pet}
              onPressPet={() => onSelect(pet)}
              playablePetConfirmation={isPetPlaying(pet)}
              onPressPlayablePet={() => onSelect(pet)}
            />
          ))}
      </View>
    </ModalBottom>
  );
}
