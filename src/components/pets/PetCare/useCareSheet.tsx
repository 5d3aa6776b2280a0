import { useState } from 'react';
import type { Pet } from '@/api/types';
import type { CareOperation, CareSheetProps, CareWays } from './care';
import { CareSheet } from './CareSheet';

type Options = CareWays & Pick<CareSheetProps, 'fetch'>;

/**
 * The sheets for what a pet needs. Only the opened one is drawn, with `fetch` the most urgent one before that; it closes
 * when the pet no longer needs it.
 */
export function useCareSheet(pet: Pet, needed: readonly CareOperation[], options: Options) {
  const [chosen, setChosen] = useState<CareOperation>();
  const opened = chosen ?? (options.fetch ? needed[0] : undefined);
  const [isVisible, setIsVisible] = useState(false);
  const isNeeded = opened !== undefined && needed.includes(opened);
  if (isVisible && !isNeeded) setIsVisible(false);
  return {
    openCare(operation: CareOperation) {
      setChosen(operation);
      setIsVisible(true);
    },
    careSheet: isNeeded && (
      <CareSheet
        {...options}
        operation={opened}
        pet={pet}
        isVisible={isVisible}
        closeModal={() => setIsVisible(false)}
      />
    ),
  };
}
