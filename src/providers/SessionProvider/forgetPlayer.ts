import { analytics } from '@/platform/analytics';
import { ErrorReporting } from '@/platform/errorReporting';
import { signInReturn } from '@/platform/signInReturn';
import { supportChat } from '@/platform/supportChat';
import { forgetMint } from '@/providers/MintProvider/keptState';
import { endNotices } from '@/providers/NotificationProvider/localNotices';

/** Ends what would reach the player through others than the app: reminders, push messages, the support chat. */
export function endServices(): void {
  void endNotices();
  supportChat.signOut().catch(error => Console.error('[SupportChat] Sign-out', error));
}

/**
 * Takes from the device what a player would leave to the next one. The wallet's keys, the recovery phrase and open
 * payments stay, encrypted: they may be the only copy.
 */
export function forgetPlayer(): void {
  signInReturn.forget();
  Console.clear();
  ErrorReporting.setUser(null);
  analytics.setUser(null);
  void forgetMint();
  endServices();
}
