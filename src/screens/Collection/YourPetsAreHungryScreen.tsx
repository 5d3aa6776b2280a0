import Picture from '@assets/scenes/your-pets-are-hungry.svg';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useModal } from '@/providers/ModalProvider/ModalProvider';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { scale, verticalScale } from '@/theme/scaling';

/** Reminds the player of the pets that play and have lost health. */
export function YourPetsAreHungryScreen() {
  const { t } = useTexts();
  const { playablePets } = usePlay();
  const { setModalClosed } = useModal();
  // Whoever opened the reminder has marked a dialog as open: other prompts wait until it has gone, whichever way.
  useEffect(() => setModalClosed, [setModalClosed]);

  const hungry = playablePets?.filter(pet => pet.health < 100);
  return (
    <ModalPage>
      {hungry && (
        <PageScroll contentContainerStyle={styles.content}>
          <BlockHeader
            type="emptyState"
            emptyStateIcon={<Picture />}
            title={t('YourPetsAreHungry.title')}
            text={t('YourPetsAreHungry.text')}
            containerStyle={styles.texts}
          />
          {hungry.map(pet => (
            <PetCollectionListItem
              key={pet.id}
              pet={pet}
              border
              isNeedToFeed={pet.healUpAvailable}
              shouldCallFeed={pet.healUpAvailable}
              isDead={pet.reviveAvailable}
              shouldCallRevive={pet.reviveAvailable}
              isAgeDead={pet.reviveAgeAvailable}
              fromScreenModal
              navigateBackOnUpgrade={ROUTES.PLAY}
              navigateBackFromCheckout={ROUTES.YOUR_PETS_ARE_HUNGRY}
            />
          ))}
        </PageScroll>
      )}
    </ModalPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(10), paddingHorizontal: scale(20) },
  texts: { marginBottom: verticalScale(14) },
});
