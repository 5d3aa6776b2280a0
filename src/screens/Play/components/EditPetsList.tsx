import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Pet } from '@/api/types';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { careFlags } from '@/components/pets/PetCare/care';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { useHasPassed } from '@/hooks/useCountdown';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { scale, verticalScale } from '@/theme/scaling';
import { ModalPetCooldown } from './ModalPetCooldown';

type Props = {
  pets: Pet[];
  /** The ids of those that play. */
  order: string[];
  onPress: (id: string) => void;
  onDetailedPet: (pet: Pet) => void;
  /** After the last pet. */
  children?: ReactNode;
};

/** All pets of the player, of whom a press lets one play or not. */
export function EditPetsList({ pets, order, onPress, onDetailedPet, children }: Props) {
  const { t } = useTexts();
  const cooldown = useVisibleHook();
  const [resting, setResting] = useState<Pet>();
  return (
    <>
      <PullToRefresh
        canRefresh={false}
        renderData={pets}
        HeaderComponent={
          <TypoText type="SUBHEAD_SMALL_SEMIBOLD" additionalStyles={styles.heading}>
            {t('editNFTsScreen.selectList')}
          </TypoText>
        }
        renderItem={({ item }) => (
          <PetRow
            key={item.id}
            pet={item}
            isSelected={order.includes(item.id)}
            onPress={() => onPress(item.id)}
            onArrow={() => onDetailedPet(item)}
            onCooldown={() => {
              setResting(item);
              cooldown.open();
            }}
          />
        )}
        FooterComponent={<>{children}</>}
        contentContainerStyle={styles.content}
      />
      {resting && <ModalPetCooldown isVisible={cooldown.isVisible} pet={resting} onClose={cooldown.close} />}
    </>
  );
}

type RowProps = {
  pet: Pet;
  isSelected: boolean;
  onPress: () => void;
  onArrow: () => void;
  onCooldown: () => void;
};

function PetRow({ pet, isSelected, onPress, onArrow, onCooldown }: RowProps) {
  const isOnCooldown = !useHasPassed(pet.cooldownExpiresAt);
  return (
    <PetCollectionListItem
      pet={pet}
      {...careFlags(pet)}
      border
      withSelection
      isSelected={isSelected}
      isOnCooldown={isOnCooldown}
      onCooldownClick={onCooldown}
      onPressPet={onPress}
      onArrowClick={onArrow}
      fromScreenModal
      navigateBackOnUpgrade={ROUTES.PLAY}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20) },
  heading: { marginVertical: verticalScale(12) },
  row: { marginBottom: verticalScale(10) },
});
