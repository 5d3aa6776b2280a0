import { useEffect, useEffectEvent, useState } from 'react';
import { useBlockchainErrorsHandler } from '@/components/payment/BlockchainErrors/useBlockchainErrorsHandler';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { toastError, toastErrorUnknown } from '@/providers/errors/toasts';
import { useStorePurchase } from '@/providers/StorePurchaseProvider/StorePurchaseProvider';
import type { FeeEstimate } from '@/providers/WalletProvider/types';
import { WalletError } from '@/providers/WalletProvider/WalletError';
import { useBalances, useOperations, usePurchases } from '@/providers/WalletProvider/WalletProvider';
import { wait, within } from '@/utils/delays';
import { isGraphqlError, isSessionOver } from '@/utils/graphqlErrors';
import { isPaymentOptionInAppPurchase, type PaymentOption, STORE } from '@/utils/prices';
import { equal } from '@/utils/records';
import { checkFunds } from './funds';

const LONGEST_WAIT = 10_000;

export type Purchase = {
  /** In the server's order. */
  payments: PaymentOption[];
  /** Chosen at first, in place of the first option. */
  defaultPayment?: PaymentOption;
  isFree?: boolean;
  /** How many transactions the purchase takes. */
  transactionsCount?: number;
  /** What the player confirms on a sheet of its own; without it the purchase starts at once. */
  withConfirmation?: string;
  /** Asks for the prices once more when one has risen, and gives them to the checkout. */
  refetchPayments?: () => Promise<PaymentOption[]>;
  /** Pays, and shows that it went well. */
  onPurchase: (payment: PaymentOption) => unknown;
  /** Hears of failures that the checkout can't explain; without it they end in the general toast. */
  onPurchaseError?: (failure: unknown) => void;
};

/** A lost request is sent again: without the new prices there is nothing to confirm. */
async function fetchPayments(fetch: () => Promise<PaymentOption[]>, tries = 3): Promise<PaymentOption[]> {
  try {
    const latest = await within(LONGEST_WAIT / 2, fetch());
    if (latest) return latest;
    throw new Error('The prices were not answered');
  } catch (failure) {
    if (tries === 1) throw failure;
    await wait(1000);
    return fetchPayments(fetch, tries - 1);
  }
}

/** Which option pays, whether it can, and the purchase itself. */
export function useCheckoutScreen({
  payments,
  defaultPayment,
  isFree = false,
  transactionsCount,
  withConfirmation,
  refetchPayments,
  onPurchase,
  onPurchaseError,
}: Purchase) {
  const { t } = useTexts();
  const { getCoinBalances, userBalance, getUserBalance, reloadBalance } = useBalances();
  const { fee } = useOperations();
  const { acknowledgePayment } = usePurchases();
  const { inAppPurchasesAvailable, isStoreLoading } = useStorePurchase();
  /** From the first press until the purchase has ended and its failure was read: nothing changes it under the finger. */
  const [confirmed, setConfirmed] = useState<typeof deal>();
  const [isPurchasing, setIsPurchasing] = useState(false);
  /** More is asked now than was confirmed: the player reads so beside the new price, and confirms anew. */
  const [risen, setRisen] = useState<WalletError>();
  const confirmation = useVisibleHook();
  const { handleBlockchainErrors, renderBlockchainErrorsModal } = useBlockchainErrorsHandler(
    () => setConfirmed(deal),
    () => setConfirmed(undefined),
  );

  const options = payments.filter(payment => inAppPurchasesAvailable || !isPaymentOptionInAppPurchase(payment));
  const offerOf = (offered: PaymentOption[]) => JSON.stringify([offered, defaultPayment, isFree]);
  const offer = offerOf(payments);
  /** Counts for the offer that it was chosen from. */
  const [choice, setChoice] = useState<{ offer: string; payment: PaymentOption }>();
  const initial = options.find(option => equal(option, defaultPayment)) ?? options[0];
  const chosen = choice?.offer === offer ? choice.payment : initial;
  /** With the call that keeps to this fee. */
  const deal: { payment?: PaymentOption; fee: FeeEstimate | null; onPurchase: Purchase['onPurchase'] } = confirmed ?? {
    payment: chosen,
    fee,
    onPurchase,
  };
  const { payment } = deal;

  const loadRewards = useEffectEvent(getUserBalance);
  useEffect(() => {
    void loadRewards();
  }, [offer]);

  const coins = getCoinBalances();
  const rewards = userBalance?.userBalance;
  const funds = payment && checkFunds(payment, { coins, rewards, fee: deal.fee }, transactionsCount);
  const canPay = isFree || (!!funds && funds.isKnown && funds.isEnough);

  const acknowledge = useEffectEvent(acknowledgePayment);
  useEffect(() => {
    if (risen) void acknowledge(risen);
  }, [risen]);

  /** Shows what the chosen coin costs now, with the fee. */
  async function showNewPrice({ token }: PaymentOption, failure: WalletError) {
    const [latest] = await Promise.all([
      refetchPayments && fetchPayments(refetchPayments),
      within(LONGEST_WAIT, reloadBalance(true)),
    ]);
    const now = latest?.find(option => option.token === token);
    if (latest && now) setChoice({ offer: offerOf(latest), payment: now });
    setRisen(failure);
  }

  async function purchase() {
    if (!payment) return;
    if (payment.token === STORE) {
      setConfirmed(undefined); // the store shows its own progress and failures
      await Promise.resolve(deal.onPurchase(payment)).catch(failure => Console.error('[Checkout] Store', failure));
      return;
    }
    setConfirmed(deal);
    setIsPurchasing(true);
    setRisen(undefined);
    try {
      await deal.onPurchase(payment);
      setConfirmed(undefined);
    } catch (failure) {
      const isDearer = failure instanceof WalletError && failure.code === 'PRICE_RISEN';
      const problem = isDearer ? await showNewPrice(payment, failure).catch((lost: unknown) => lost) : failure;
      setConfirmed(undefined);
      if (problem) explain(problem);
    }
    setIsPurchasing(false);
  }

  function explain(failure: unknown) {
    if (isSessionOver(failure)) return; // the player has gone
    Console.error('[Checkout]', failure);
    // The balances tell what became of it, also when the server has charged them and its answer was lost.
    void reloadBalance(true);
    void getUserBalance();
    if (handleBlockchainErrors(failure)) return;
    if (isGraphqlError(failure, 'VIRTUAL_WALLET_INSUFFICIENT_FUNDS'))
      toastError(t('general.errors.error.title'), t('checkout.errors.insufficientVirtualBalance'));
    else if (onPurchaseError) onPurchaseError(failure);
    else toastErrorUnknown();
  }

  return {
    payment,
    options,
    coins,
    rewards,
    funds,
    choose: (chosen: PaymentOption) => setChoice({ offer, payment: chosen }),
    isConfirmDisabled: !!confirmed || isStoreLoading || !payment || !canPay,
    isPurchasing,
    hasRisen: risen !== undefined,
    confirmation,
    confirm() {
      if (!withConfirmation) return purchase();
      setConfirmed(deal);
      confirmation.open();
    },
    cancel: () => setConfirmed(undefined),
    purchase,
    refresh: () => Promise.all([reloadBalance(), getUserBalance()]),
    renderBlockchainErrorsModal,
  };
}
