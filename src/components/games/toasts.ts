import { i18n } from '@/i18n/i18n';
import { toastError } from '@/providers/errors/toasts';
import { waitForToast } from '@/utils/delays';

const toast = (name: 'soldOut' | 'gameExpired' | 'gamePending') => async () => {
  await waitForToast();
  const say = (line: 'text1' | 'text2') => i18n.t(`HomeScreen.LuckyStrike.toasts.${name}.${line}`);
  toastError(say('text1'), say('text2'), 'top', 10_000);
};

export const toastSoldOut = toast('soldOut');
/** For a round that is over. */
export const toastGameExpired = toast('gameExpired');
/** For a round whose result isn't there yet. */
export const toastGamePending = toast('gamePending');
