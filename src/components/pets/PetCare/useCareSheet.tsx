import { useState } from 'react';
import type { Pet } from '@/api/types';
import type { CareOperation, CareWays } from './care';
import { CareSheet } from './CareSheet';

/** The sheets for what a pet needs. Only the opened one is drawn; it closes when the pet no longer needs it. */
export function useCareSheet(pet: Pet, needed: readonly CareOperation[], ways: CareWays) {
  const [opened, setOpened] = useState<CareOperation>();
  const [isVisible, setIsVisible] = useState(false);
  const isNeeded = opened !== undefined && needed.includes(opened);
  if (isVisible && !isNeeded) setIsVisible(false);
  return {
    openCare(operation: CareOperation) {
      setOpened(operation);
      setIsVisible(true);
    },
    careSheet: isNeeded && (
      <CareSheet {...ways} operation={opened} pet={pet} isVisible={isVisible} closeModal={() => setIsVisible(false)} />
    ),
  };
}
