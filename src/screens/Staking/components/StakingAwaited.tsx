import type { ReactNode } from 'react';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useStaking } from '@/providers/StakingProvider/StakingProvider';

/** Says why what needs the plans, or the running stake, isn't there yet. */
export function StakingAwaited({ children }: { children?: ReactNode }) {
  const { isStakingLoading, isStakingFailed, refetchStakingPlans } = useStaking();
  return (
    <>
      {children}
      {isStakingFailed && <LoadFailed onRetry={refetchStakingPlans} />}
      {isStakingLoading && !isStakingFailed && !children && <LoadingComponent />}
    </>
  );
}
