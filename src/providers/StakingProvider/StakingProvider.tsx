import { createContext, type ReactNode, useContext } from 'react';
import { GET_STAKING_PLAN_REWARD_BOOST, GET_STAKING_PLANS, GET_USER_STAKING } from '@/api/documents/wallet';
import type { Stake, StakingPlanRequirement } from '@/api/types';
import { usePlayer } from '@/providers/AppStateProvider/AppStateProvider';
import { useRecord } from '@/providers/loaders/useRecord';

type Staking = {
  /** What the server offers to this player; none until it has loaded. */
  stakingPlans: StakingPlanRequirement[] | undefined;
  /** The player's running stake. */
  currentStakingPlan: Stake | null;
  /** By how many percent it raises the rewards at present. */
  currentPlanBoost: number | undefined;
  /** There is no first answer yet. */
  isStakingLoading: boolean;
  /** Never rejects: a failure has been told. */
  refetchStakingPlans: () => Promise<unknown>;
};

const StakingContext = createContext<Staking>({
  stakingPlans: undefined,
  currentStakingPlan: null,
  currentPlanBoost: undefined,
  isStakingLoading: true,
  refetchStakingPlans: async () => undefined,
});
export const useStaking = () => useContext(StakingContext);

/** The coins that the player has locked for higher rewards. */
export function StakingProvider({ children }: { children: ReactNode }) {
  const isActive = usePlayer() !== undefined;
  const plans = useRecord(GET_STAKING_PLANS, {}, { isActive });
  const boost = useRecord(GET_STAKING_PLAN_REWARD_BOOST, {}, { isActive });
  const stake = useRecord(GET_USER_STAKING, {}, { isActive });
  const all = [plans, boost, stake];
  return (
    <StakingContext
      value={{
        stakingPlans: plans.data?.stakingMaxRewardPlanBoostsRequirements,
        currentStakingPlan: stake.data?.staked ?? null,
        currentPlanBoost: boost.data?.stakingRewardBoost?.estimatedPercentage,
        isStakingLoading: all.some(({ isLoading }) => isLoading),
        refetchStakingPlans: () => Promise.all(all.map(({ refresh }) => refresh())),
      }}
    >
      {children}
    </StakingContext>
  );
}

/** In which a plan is shown; empty for one that isn't offered. */
export const getStakingPlanColor = (planId: string, plans: StakingPlanRequirement[] = []) =>
  plans.find(({ plan }) => plan.id === planId)?.plan.color ?? '';
