/*
 * Holds the state of the swap form: one typed amount with its side, and the pair once the player
 * has changed it. The rest is derived on each render: the other amount from `useQuote`, balances,
 * fee and limits from the providers, errors from `useAmount`. The typed side is the exact one, so
 * `estimate` is its opposite. `TradeCoinInput` edits through `type`, `clear` and `choose`, and
 * `useSwap` calls `refresh` before confirming and `reset` after a swap.
 */
import { useState } from 'react';
import { useAmount } from '@/hooks/useAmount';
import { useTexts } from '@/i18n/useTexts';
import { useTrade } from '@/providers/TradeProvider/TradeProvider';
import { useBalances, useOperations } from '@/providers/WalletProvider/WalletProvider';
import { coversFee, numberFormatter, toWei, valueFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { getMinTradeAmount, mostOf, openingPair, otherSide, type Pair, type Side } from './swap';
import { useQuote } from './useQuote';

const NOTHING = '0.0';

/** Which coins are swapped, and how much of them: the player types one amount, and the pools name the other. */
export function useTradeForm(proposed: Coin | undefined) {
  const { t } = useTexts();
  const { walletBalance } = useBalances();
  const { fee: fees } = useOperations();
  const { tradeTokens } = useTrade();
  const [chosen, setChosen] = useState<Pair>();
  const [typed, setTyped] = useState<{ side: Side; text: string }>({ side: 'from', text: NOTHING });

  const bnb = walletBalance?.bnb;
  const coins = bnb ? [bnb, ...tradeTokens] : [];
  // Until the player picks a coin or exchanges the sides, the pair follows the tokens and the
  // proposed coin; it is undefined while there are no tokens.
  const pair =
    chosen ??
    openingPair(
      tradeTokens.map(({ name }) => name),
      proposed,
    );
  const balances = {
    from: coins.find(({ name }) => name === pair?.from),
    to: coins.find(({ name }) => name === pair?.to),
  };
  const typedWei = toWei(typed.text);
  const estimate = otherSide[typed.side];
  const { quote, isAsking, refresh, question } = useQuote(
    pair && typedWei ? { ...pair, exact: typed.side, amountWei: typedWei } : undefined,
  );

  // Without a typed amount there is no quote to show: an untouched '0.0' is mirrored as '0.0',
  // while an emptied field or a typed zero gives '0'.
  const quoted = typedWei ? numberFormatter(valueFromWei(quote)) : typed.text === NOTHING ? NOTHING : '0';
  const textOf = (side: Side) => (side === typed.side ? typed.text : quoted);

  const fee = fees?.swap;
  const isFeeCovered = coversFee(bnb, fee);
  const isFromBnb = pair?.from === Coin.bnb;
  // This is 0 while the balance or the fee is unknown, so until then a positive amount to pay
  // counts as too much.
  const most = mostOf(balances.from, fee);
  const limit = pair ? getMinTradeAmount(pair.from) : 0;
  // Kept in a variable, as `noFee` is, because `missingCoin` recognises the broken rule by its
  // error text.
  const tooMuch = t('trade.errors.maxAmountError');
  const noFee = t('trade.errors.bnbNotEnough');
  const from = useAmount({
    value: textOf('from'),
    missing: t('trade.errors.isRequired'),
    rules: [
      { isBroken: wei => wei > most, error: tooMuch },
      { isBroken: wei => wei < toWei(limit), error: t('trade.errors.minLimit', { limit, coin: pair?.from }) },
      { isBroken: !isFromBnb && !isFeeCovered, error: noFee },
    ],
  });
  const to = useAmount({ value: textOf('to'), missing: '', rules: [] });

  /** What stands in its field says nothing yet. */
  const isGuess = estimate === 'from' && (isAsking || quote === undefined);

  /** The typed amount stays with its coin. */
  function exchange() {
    if (!pair) return;
    setChosen({ from: pair.to, to: pair.from });
    // With 5 typed for BNB in BNB → ZLV, the pair turns into ZLV → BNB and the 5 moves to the `to`
    // side, still BNB; the amount to pay is then the estimate.
    setTyped({ ...typed, side: estimate });
  }

  return {
    coins,
    pair,
    balances,
    estimate,
    fee,
    most,
    amounts: { from: isGuess ? { ...from, error: undefined } : from, to },
    missingCoin: from.error === tooMuch || from.error === noFee ? (isFeeCovered ? pair?.from : Coin.bnb) : undefined,
    isAsking,
    isReady: from.isReady && to.isReady && quote !== undefined,
    /** The quote as it is now; nothing when there is none. */
    refresh,
    question,
    typedWei,
    type(side: Side, text: string) {
      setTyped({ side, text });
      from.check();
    },
    /** An amount of nothing gives way to what is typed. */
    clear(side: Side) {
      if (!typedWei) setTyped({ side, text: '' });
    },
    choose(side: Side, coin: Coin) {
      if (!pair) return;
      // Taking the other side's coin makes the two change places: in BNB → ZLV, choosing ZLV to
      // pay gives ZLV → BNB. Choosing ZLVP there leaves the other side alone and gives ZLVP → ZLV.
      const rest = pair[otherSide[side]] === coin ? pair[side] : pair[otherSide[side]];
      setChosen({ ...pair, [side]: coin, [otherSide[side]]: rest });
    },
    exchange,
    reset() {
      setTyped({ ...typed, text: NOTHING });
      from.reset();
    },
  };
}
