import { useState } from 'react';
import { useNavigation } from '@/hooks/useNavigation';
import { useHeldBalance } from '@/providers/HeldBalanceProvider/HeldBalanceProvider';
import { within } from '@/utils/delays';

/** Longer than that, nobody is held by a silent server. */
const PATIENCE = 3000;

/** For the buttons of a result: where they lead, the balance that it has changed is up to date. */
export function useLeaveResult() {
  const { visit } = useHeldBalance();
  const { isFocused } = useNavigation();
  const [isLeaving, setIsLeaving] = useState(false);
  return {
    isLeaving,
    leaveFor: (go: () => void) => async () => {
      setIsLeaving(true);
      await within(PATIENCE, visit());
      if (isFocused()) go(); // who has left meanwhile stays where they are
      setIsLeaving(false);
    },
  };
}
