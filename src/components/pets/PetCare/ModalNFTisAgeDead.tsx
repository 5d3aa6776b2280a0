/*
 * Tells that the pet died of age and offers to restore it, with the card about the discount as the
 * sheet's content. The button runs `ask`, which fetches the price, closes the sheet and opens the
 * checkout.
 */
import Picture from '@assets/scenes/modal-nft-is-age-dead.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useTexts } from '@/i18n/useTexts';
import type { CareSheetProps } from './care';
import { RestoringDiscount } from './RestoringDiscount';
import { useCareOrder } from './useCareOrder';

/** For a pet that died of age. */
export function ModalNFTisAgeDead(props: CareSheetProps) {
  const { pet, isVisible, closeModal } = props;
  const { t } = useTexts();
  // The operation's name selects the price query, the checkout route and the text of a refusal. No
  // subject is passed, so the hook goes by the visibility of the sheet: a price that arrives after
  // closing is dropped.
  const { isAsking, ask } = useCareOrder('ageRevive', props);
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={closeModal}
      modalHeight="90%"
      picture={<Picture />}
      title={t('detailedPet.age.modalNFTisAgeDead.title')}
      text={t('detailedPet.age.modalNFTisAgeDead.text', { name: pet.name })}
      buttons={
        <ButtonsBottom
          safe
          title={t('detailedPet.age.modalNFTisAgeDead.button')}
          loading={isAsking}
          loadingText={t('detailedPet.health.healUpAmountChoose.loading')}
          onPress={() => ask()}
        />
      }
    >
      <RestoringDiscount />
    </ExplanationSheet>
  );
}
