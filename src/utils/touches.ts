import { Subject } from 'rxjs';

/** Each touch, click, turn of the wheel or key, wherever it goes. */
export const touched = new Subject<void>();

/** A dialog comes between the player's finger and what was there. */
export const covered = new Subject<void>();
