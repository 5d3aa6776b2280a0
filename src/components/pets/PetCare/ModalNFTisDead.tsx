/*
 * Tells that the pet died of hunger and, if it can be revived, offers the way to the checkout.
 * Without `reviveAvailable` the sheet gets no button and remains a mere explanation.
 */
import Picture from '@assets/scenes/modal-nft-is-dead.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useTexts } from '@/i18n/useTexts';
import type { CareSheetProps } from './care';
import { useCareOrder } from './useCareOrder';

/** For a pet that died of hunger. */
export function ModalNFTisDead(props: CareSheetProps) {
  const { pet, isVisible, closeModal } = props;
  const { t } = useTexts();
  // `isAsking` keeps the button in its loading state until the price has arrived or failed; after
  // a failure the sheet stays open, so the player can try again.
  const { isAsking, ask } = useCareOrder('revive', props);
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={closeModal}
      modalHeight="75%"
      picture={<Picture />}
      title={t('detailedPet.health.modalNFTisDead.title')}
      text={t('detailedPet.health.modalNFTisDead.text', { petName: pet.name })}
      buttons={
        pet.reviveAvailable && (
          <ButtonsBottom
            safe
            title={t('detailedPet.health.modalNFTisDead.button')}
            loading={isAsking}
            loadingText={t('detailedPet.health.healUpAmountChoose.loading')}
            onPress={() => ask()}
          />
        )
      }
    />
  );
}
