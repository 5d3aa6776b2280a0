import { Subject } from 'rxjs';
import { waitForModal } from './delays';
import { isIOS } from './env';

/** What lies over the game has come to its place, or gone: iPhones can show the dialogs again that they couldn't meanwhile. */
export const settled = new Subject<void>();

/** Waits until a screen, a dialog or a page of the phone's own has settled that comes or goes. */
export async function settle(): Promise<void> {
  if (!isIOS) return;
  await waitForModal();
  settled.next();
}
