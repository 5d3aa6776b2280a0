import { i18n } from '@/i18n/i18n';
import { toastError } from '@/providers/errors/toasts';
import { waitForToast } from '@/utils/delays';

type Texts =
  | `HomeScreen.LuckyStrike.toasts.${'soldOut' | 'gameExpired' | 'gamePending'}`
  | `general.errors.${'gameAlreadyStarted' | 'gameBanned'}`;

const toast = (texts: Texts, time: number) => async () => {
  await waitForToast();
  toastError(i18n.t(`${texts}.text1`), i18n.t(`${texts}.text2`), 'top', time);
};

export const toastSoldOut = toast('HomeScreen.LuckyStrike.toasts.soldOut', 10_000);
/** For a round that is over. */
export const toastGameExpired = toast('HomeScreen.LuckyStrike.toasts.gameExpired', 10_000);
/** For a round whose result isn't there yet. */
export const toastGamePending = toast('HomeScreen.LuckyStrike.toasts.gamePending', 10_000);
/** For an offer that somebody else has taken. */
export const toastGameAlreadyStarted = toast('general.errors.gameAlreadyStarted', 12_000);
export const toastBanned = toast('general.errors.gameBanned', 12_000);
