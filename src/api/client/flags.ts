import { BehaviorSubject } from 'rxjs';
import { sessionEnded } from '@/api/session';
import { equal } from '@/utils/records';

/** The signed-in player and the server's configuration: without them the app can't go on. */
type CriticalOperation = 'Me' | 'Config';

export const isCritical = (name: string | undefined): name is CriticalOperation => name === 'Me' || name === 'Config';

export type Flags = {
  isUpdateRequired: boolean;
  isGameMaintenance: boolean;
  /** The dialog about it is open. */
  isGameMaintenanceModal: boolean;
  isFullMaintenance: boolean;
  /** Each keeps its failure until it answers with data. */
  isMeFailed: boolean;
  isConfigFailed: boolean;
};

/** What the server's answers tell about the whole app. */
export const flags = new BehaviorSubject<Flags>({
  isUpdateRequired: false,
  isGameMaintenance: false,
  isGameMaintenanceModal: true,
  isFullMaintenance: false,
  isMeFailed: false,
  isConfigFailed: false,
});

export function setFlags(changes: Partial<Flags>): void {
  const next = { ...flags.value, ...changes };
  if (!equal(next, flags.value)) flags.next(next);
}

export const setIsFailed = (operation: CriticalOperation, isFailed: boolean) =>
  setFlags(operation === 'Me' ? { isMeFailed: isFailed } : { isConfigFailed: isFailed });

sessionEnded.subscribe(() => setIsFailed('Me', false));
