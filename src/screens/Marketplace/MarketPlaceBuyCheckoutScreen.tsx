import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { GET_MARKETPLACE_NFT_DETAILS } from '@/api/documents/market';
import { fetchRecord } from '@/api/requests';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { CheckoutScreen } from '@/components/payment/Checkout/CheckoutScreen';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { toastError, toastErrorUnknown } from '@/providers/errors/toasts';
import { useWallet } from '@/providers/WalletProvider/WalletProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { isGraphqlError } from '@/utils/graphqlErrors';
import { type PaymentOption, priceString } from '@/utils/prices';
import { TransactionDetailsBuy } from './components/TransactionDetailsBuy';
import { useDealRows } from './components/useDealRows';

/** Nobody else sells it any more. */
class OfferGoneError extends Error {}

/** Where another player's pet is paid. */
export function MarketPlaceBuyCheckoutScreen({ route }: ScreenProps<typeof ROUTES.MARKETPLACE_BUY_CHECKOUT>) {
  const { t } = useTexts();
  const { navigate, popToTop } = useNavigation();
  const client = useApolloClient();
  const { config } = useConfig();
  const { buyFromMarketPlace } = useWallet();
  const rows = useDealRows();
  const { pet, owner } = route.params;
  const [order, setOrder] = useState(route.params.order);

  async function fetchOrder() {
    const variables = { petId: pet.id };
    const answer = await fetchRecord(client, GET_MARKETPLACE_NFT_DETAILS, variables);
    const now = answer.marketplaceNftDetails;
    const isSold = now.owner.profile.walletAddress.toLowerCase() !== owner.profile.walletAddress.toLowerCase();
    if (!now.order || isSold) throw new OfferGoneError(`Pet ${pet.id} isn't for sale any more`);
    return now.order;
  }

  const toOption = (offer: typeof order): PaymentOption => ({
    token: Coin.zlv,
    tokenAddress: config?.marketplaceContractAddress,
    amountWei: offer?.priceZlvAmountWei,
  });
  const seller = owner.profile.username || owner.profile.walletAddress;
  const toTotal = (wei?: string | null) => priceString(balanceFromWei(wei).valueLong, Coin.zlv);

  async function refetchPayments() {
    const now = await fetchOrder();
    setOrder(now);
    return [toOption(now)];
  }

  async function buy({ amountWei }: PaymentOption) {
    const { answer, transactionResult } = await buyFromMarketPlace({
      id: `buy pet ${pet.id}`,
      title: `${t('checkout.fields.nft')} "${pet.name}"`,
      confirmed: { token: Coin.zlv, amountWei: amountWei ?? '0' },
      prepare: fetchOrder,
    });
    popToTop();
    navigate(ROUTES.MARKETPLACE_BUY_SUCCESS, {
      pet,
      owner,
      total: toTotal(answer.priceZlvAmountWei),
      transactionResult,
    });
  }

  function explain(failure: unknown) {
    if (!(failure instanceof OfferGoneError || isGraphqlError(failure, 'NOT_FOUND'))) return toastErrorUnknown();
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
        onPurchase={buy}
        onPurchaseError={explain}
      />
    </Page>
  );
}
