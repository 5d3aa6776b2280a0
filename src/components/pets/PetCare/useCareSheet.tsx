import { useState } from 'react';
import type { Pet } from '@/api/types';
import type { CareOperation, CareWays } from './care';
import { CareSheet } from './CareSheet';

/** The sheets for what a pet needs. Only the opened one is drawn, and only as long as the pet needs it. */
export function useCareSheet(pet: Pet, needed: readonly CareOperation[], ways: CareWays) {
  const [opened, setOpened] = useState<CareOperation>();
  const [isVisible, setIsVisible] = useState(false);
  return {
    openCare(operation: CareOperation) {
      setOpened(operation);
      setIsVisible(true);
    },
    careSheet: opened && needed.includes(opened) && (
      <CareSheet {...ways} operation={opened} pet={pet} isVisible={isVisible} closeModal={() => setIsVisible(false)} />
    ),
  };
}
