import { useState } from 'react';
import { useShowOnBoarding } from '@/components/games/Onboarding/useShowOnBoarding';
import { waitForModal } from '@/utils/delays';

/** Two tips, one after the other, for who plays for the first time. */
export function useTips(isReady: boolean) {
  const { canShow } = useShowOnBoarding({ key: 'mysteryLikesOnboarding123' });
  const [tip, setTip] = useState(1);
  const isDue = canShow && isReady;
  return {
    firstTip: isDue && tip === 1,
    async actionFirstTip() {
      setTip(0);
      await waitForModal();
      setTip(2);
    },
    secondTip: isDue && tip === 2,
    closeSecondTip: () => setTip(0),
  };
}
