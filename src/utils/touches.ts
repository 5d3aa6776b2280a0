import { Subject } from 'rxjs';

/** Each touch, click, turn of the wheel or key, wherever it goes. */
export const touched = new Subject<void>();
