import { useRef } from 'react';
import { useIsInFront } from '@/hooks/useIsInFront';
import { useSettled } from '@/hooks/useSettled';
import { useTexts } from '@/i18n/useTexts';
import { toastError } from '@/providers/errors/toasts';
import { useLoader } from '@/providers/loaders/useLoader';
import type { SwapQuestion } from '@/providers/WalletProvider/types';
import { useOperations } from '@/providers/WalletProvider/WalletProvider';

/** Until it's sure that the player has typed all. */
const PAUSE = 400;
const POLL = 15_000;

/** The other amount of a swap, kept up to date; in wei. Nothing is asked without a question. */
export function useQuote(question: SwapQuestion | undefined, isQuiet = false) {
  const { t } = useTexts();
  const { quoteSwap } = useOperations();
  const isInFront = useIsInFront();
  const wanted = question ? JSON.stringify({ ...question, amountWei: String(question.amountWei) }) : '';
  const key = useSettled(wanted, PAUSE);
  const told = useRef('');

  /** Says once why an amount has no quote, and each time when the player waits for it. */
  function tell(failure: unknown, isAwaited: boolean) {
    Console.log('[Trade] No quote', failure);
    if (isQuiet || (told.current === key && !isAwaited)) return;
    told.current = key;
    const { code, reason, message } = failure as Error & { code?: string; reason?: string };
    const lost = 'general.errors.networkRequestFailed';
    if (reason === 'ds-math-sub-underflow') toastError(undefined, t('trade.errors.DS_MATH_SUB_UNDERFLOW'), '', 2000);
    else if (code === 'NO_ANSWER') toastError(t(`${lost}.title`), t(`${lost}.message`));
    else toastError(undefined, message, '', 10_000);
  }

  const { value, isLoading, isFiltering, refresh } = useLoader(
    {
      key,
      async load() {
        const { amountWei, ...rest } = JSON.parse(key) as Omit<SwapQuestion, 'amountWei'> & { amountWei: string };
        return String(await quoteSwap({ ...rest, amountWei: BigInt(amountWei) }));
      },
    },
    { isActive: !!key && isInFront, pollInterval: POLL, onError: tell },
  );
  return {
    /** Until the next one is there, that of the last question. */
    quote: question && value !== undefined ? BigInt(value) : undefined,
    isAsking: !!wanted && (key !== wanted || isLoading || isFiltering),
    /** Asks anew for a player who waits; nothing after a failure, which has been told. */
    refresh,
    question: wanted,
  };
}
