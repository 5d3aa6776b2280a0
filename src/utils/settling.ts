import { Subject } from 'rxjs';
import { waitForModal } from './delays';
import { isIOS } from './env';

/** A screen or a dialog has come to its place, or gone: iPhones can show the dialogs again that they couldn't meanwhile. */
export const settled = new Subject<void>();

export const settle = () => void (isIOS && waitForModal().then(() => settled.next()));
