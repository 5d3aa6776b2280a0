import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { CheckoutScreen } from '@/components/payment/Checkout/CheckoutScreen';
import { StorePurchase } from '@/components/payment/StorePurchase/StorePurchase';
import { useTexts } from '@/i18n/useTexts';
import { stylesFlex } from '@/theme/styles';
import { MintContainer } from './components/MintContainer';
import { TransactionDetailsMint } from './components/TransactionDetailsMint';
import { useMintPetCheckout } from './useMintPetCheckout';

/** Where a new pet is paid. */
export function MintPetCheckoutScreen() {
  const { t } = useTexts();
  const { payments, changingRank, changeRank, ...checkout } = useMintPetCheckout();

  function renderCheckout() {
    if (checkout.isLoading) return <LoadingComponent containerStyles={stylesFlex()} />;
    if (checkout.isFailed) return <LoadFailed fullPage onRetry={checkout.reload} />;
    if (!payments.length)
      return (
        <EmptyList
          emptyTitle={t('mintNamePhoto.errors.mint.title')}
          emptyText={t('mintNamePhoto.errors.mint.petRankWrongState')}
          emptyButtonText={t('modal.changeRankGo')}
          onPressButton={changeRank}
          containerStyle={stylesFlex()}
        />
      );
    return (
      <CheckoutScreen
        payments={payments}
        defaultPayment={checkout.defaultPayment}
        isFree={checkout.isFree}
        withConfirmation={checkout.transaction}
        refetchPayments={checkout.refetchPayments}
        TransactionDetailsComponent={
          <TransactionDetailsMint isLootBox={checkout.isBoxMint} onEditRankPress={changingRank.open} />
        }
        onPurchase={checkout.purchase}
        onPurchaseError={checkout.explain}
      />
    );
  }

  return (
    <MintContainer icon="leftArrow" flow="MINT_PET" stage="STEP_THREE" stageFill="50%" safe={false}>
      {renderCheckout()}
      <CustomModal
        isVisible={changingRank.isVisible}
        icon={<ImageZolvard type="attention" />}
        titleText={t('modal.changeRank')}
        infoText={t('modal.changeRankInfo')}
        firstButtonText={t('modal.changeRankGo')}
        onFirstButtonClick={changeRank}
        secondButtonText={t('modal.cancel')}
        onSecondButtonClick={changingRank.close}
      />
      <StorePurchase />
    </MintContainer>
  );
}
