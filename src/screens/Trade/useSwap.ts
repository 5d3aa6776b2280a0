/*
 * Takes a filled form through confirmation to the sent swap. `review` asks for a fresh quote,
 * freezes it with its limits into `order` and opens the sheet; `swap` later sends that order and
 * not the form's live figures. So `review` has to come first: without an order `swap` does
 * nothing. Success resets the form and leads to the success screen, while a failure reloads the
 * balance and goes to the blockchain error handler.
 */
import { useEffect, useRef, useState } from 'react';
import { useBlockchainErrorsHandler } from '@/components/payment/BlockchainErrors/useBlockchainErrorsHandler';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useTrade } from '@/providers/TradeProvider/TradeProvider';
import type { Swap } from '@/providers/WalletProvider/types';
import { useBalances, useOperations } from '@/providers/WalletProvider/WalletProvider';
import { numberFormatter, valueFromWei } from '@/utils/amounts';
import { limitSwap, otherSide, type Side } from './swap';
import type { useTradeForm } from './useTradeForm';

/** What the player confirms: it stays as it was shown, whatever the pools do. */
type Order = { swap: Swap; estimate: Side; paid: string; received: string; slippage: number };

/** The way from the form to the swapped coins. */
export function useSwap(form: ReturnType<typeof useTradeForm>) {
  const { t } = useTexts();
  const { isFocused, navigate } = useNavigation();
  const { slippage } = useTrade();
  const { reloadBalance } = useBalances();
  const { swapCoins } = useOperations();
  const { handleBlockchainErrors, renderBlockchainErrorsModal } = useBlockchainErrorsHandler();
  const sheet = useVisibleHook();
  const [order, setOrder] = useState<Order>();
  const [isReviewing, setIsReviewing] = useState(false);
  const [isSwapping, setIsSwapping] = useState(false);
  // A ref, because `review` goes on after an await, where `form` is still that of the render it
  // was started in.
  const latest = useRef(form.question);
  useEffect(() => {
    latest.current = form.question;
  });

  return {
    order,
    sheet,
    isReviewing,
    isSwapping,
    renderBlockchainErrorsModal,

    /** Shows what is confirmed, at the rate of this moment. */
    async review() {
      const { pair, question, typedWei, estimate, most } = form;
      if (!pair) return;
      setIsReviewing(true);
      const answer = await form.refresh();
      setIsReviewing(false);
      // Stops if there is no answer, if the amount, its side or the pair has changed meanwhile, or
      // if the player has left the screen; the sheet would otherwise show a price for another
      // question.
      if (answer === undefined || latest.current !== question || !isFocused()) return;
      const quote = BigInt(answer);
      const [fromWei, toWei] = estimate === 'to' ? [typedWei, quote] : [quote, typedWei];
      if (fromWei > most) return; // the field says so
      const show = (wei: bigint) => numberFormatter(valueFromWei(wei));
      // The texts carry the quoted amounts and `swap` the limits: paying exactly 10000 wei for a
      // quoted 500000 at 3%, `received` is made from 500000 while `swap` asks for at least 485000.
      setOrder({
        swap: limitSwap({ ...pair, exact: otherSide[estimate], fromWei, toWei }, slippage, most),
        estimate,
        paid: `${show(fromWei)} ${pair.from}`,
        received: `${show(toWei)} ${pair.to}`,
        slippage,
      });
      sheet.open();
    },

    async swap() {
      if (!order) return;
      const { swap, estimate, paid, received } = order;
      setIsSwapping(true);
      try {
        const { transactionFeeFormatted: fee, explorerUrl } = await swapCoins(
          swap,
          `${t('trade.trade')}: ${paid} → ${received}`,
        );
        // The form is emptied even if the player has gone elsewhere; the success screen opens just
        // when this one is still in focus.
        form.reset();
        const result = { estimate, from: paid, to: received, fee, totalSummary: paid, explorerUrl };
        if (isFocused()) navigate(ROUTES.WALLET_TRADE_SUCCESS, result);
      } catch (failure) {
        Console.error('[Trade]', failure);
        // A transaction that reverts on chain still costs its fee, so the balance may have
        // changed.
        void reloadBalance(true);
        handleBlockchainErrors(failure, true);
      }
      setIsSwapping(false);
    },
  };
}
