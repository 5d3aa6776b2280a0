/*
 * Shows the outcome of a care payment: what was done to the pet, what it cost, and the ways
 * onward. Texts, figures and handlers come from the hook, which reads them from the route. The
 * loader is a sibling of the page and covers the time in which the pets are loading.
 */
import { Divider } from '@/components/controls/Divider/Divider';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { CheckoutSummary } from '@/components/payment/Checkout/CheckoutSummary';
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { useTexts } from '@/i18n/useTexts';
import type { ScreenProps } from '@/navigation/screenGroup';
import type { CareSuccessRoute } from './careFlows';
import { CareDetails } from './components/CareDetails';
import { useCareSuccessScreen } from './useCareSuccessScreen';

/** Where any care of one pet ends. */
export function CareSuccessScreen({ route }: ScreenProps<CareSuccessRoute>) {
  const { t } = useTexts();
  // The rest, kept as success, holds the button handlers, the main button's label and petsLoading.
  const { operation, pet, payment, transactionResult, healthPoints, title, text, ...success } =
    useCareSuccessScreen(route);
  // The details are the same component as in the checkout, switched by isDone. A transactionResult
  // may be absent, in which case explorerUrl is undefined.
  return (
    <>
      <CheckoutSuccessScreen
        title={title}
        text={text}
        TransactionDetailsComponent={
          <>
            <CareDetails operation={operation} pet={pet} healthPoints={healthPoints} isDone />
            <Divider />
            <CheckoutSummary payment={payment} transactionResult={transactionResult} />
          </>
        }
        explorerUrl={transactionResult?.explorerUrl}
        buttonMainText={success.backToPet}
        onPressButtonMain={success.viewPet}
        buttonAdditionalText={t('general.back')}
        onPressButtonAdditional={success.goBack}
      />
      <ModalLoader isVisible={success.petsLoading} text={t('petLevelUp.petLevelUpSuccess.loading')} />
    </>
  );
}
