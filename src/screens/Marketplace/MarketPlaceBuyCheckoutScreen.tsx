import { useState } from 'react';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { CheckoutScreen } from '@/components/payment/Checkout/CheckoutScreen';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { toastError, toastErrorUnknown } from '@/providers/errors/toasts';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { isGraphqlError } from '@/utils/graphqlErrors';
import { type PaymentOption, priceString } from '@/utils/prices';
import { TransactionDetailsBuy } from './components/TransactionDetailsBuy';
import { useDealRows } from './components/useDealRows';
import { DealOverError, useDeals } from './useDeals';

/** Where another player's pet is paid. */
export function MarketPlaceBuyCheckoutScreen({ route }: ScreenProps<typeof ROUTES.MARKETPLACE_BUY_CHECKOUT>) {
  const { t } = useTexts();
  const { navigate, popToTop } = useNavigation();
  const { config } = useConfig();
  const { buy, fetchOffer } = useDeals();
  const rows = useDealRows();
  const { pet, owner } = route.params;
  const [order, setOrder] = useState(route.params.order);

  const toOption = (offer: typeof order): PaymentOption => ({
    token: Coin.zlv,
    tokenAddress: config?.marketplaceContractAddress,
    amountWei: offer?.priceZlvAmountWei,
  });
  const seller = owner.profile.username || owner.profile.walletAddress;
  const toTotal = (wei?: string | null) => priceString(balanceFromWei(wei).valueLong, Coin.zlv);

  async function refetchPayments() {
    const now = await fetchOffer(pet.id, owner.profile.walletAddress);
    setOrder(now);
    return [toOption(now)];
  }

  async function purchase({ amountWei }: PaymentOption) {
    const { answer, transactionResult } = await buy(pet, owner.profile.walletAddress, amountWei ?? '0');
    popToTop();
    navigate(ROUTES.MARKETPLACE_BUY_SUCCESS, {
      pet,
      owner,
      total: toTotal(answer.priceZlvAmountWei),
      transactionResult,
    });
  }

  function explain(failure: unknown) {
    if (!(failure instanceof DealOverError || isGraphqlError(failure, 'NOT_FOUND'))) return toastErrorUnknown();
    toastError(t('MarketPlace.MarketPlaceBuyCheckout.gone.title'), t('MarketPlace.MarketPlaceBuyCheckout.gone.text'));
  }

  return (
    <Page>
      <NavigationBar wallet backIcon="leftArrow" />
      <CheckoutScreen
        payments={[toOption(order)]}
        TransactionDetailsComponent={<TransactionDetailsBuy pet={pet} total={toTotal(order?.priceZlvAmountWei)} />}
        confirmedRows={rows({ kind: 'buy', pet, seller })}
        withConfirmation={pet.name}
        priceText={t('checkout.fields.totalSummary')}
        buttonText={t('general.BUTTONS.continue')}
        refetchPayments={refetchPayments}
        onPurchase={purchase}
        onPurchaseError={explain}
      />
    </Page>
  );
}
