import type { FlowStep } from '@/components/controls/FlowStepIndicator/stages';
import { ROUTES } from '@/navigation/routes';
import { useStaking } from '@/providers/StakingProvider/StakingProvider';

const steps = {
  amountStep: { flow: 'STAKING', stage: 'STEP_THREE' },
  summaryStep: { flow: 'STAKING', stage: 'STEP_FOUR' },
} satisfies Record<string, FlowStep>;

const stepsWithoutPlan = {
  amountStep: { flow: 'STAKING_ADD_MORE', stage: 'STEP_ONE' },
  summaryStep: { flow: 'STAKING_ADD_MORE', stage: 'STEP_TWO' },
} satisfies Record<string, FlowStep>;

/** The ways to a stake. A running one is changed after a question, and then from the step that its way begins with. */
export const FLOWS = {
  first: { ...steps, canSkipAmount: false },
  upgrade: {
    ...steps,
    canSkipAmount: true,
    question: 'staking.alreadyScreen.staked.modalUpgrade',
    start: ROUTES.STAKING_PLANS,
  },
  addMore: {
    ...stepsWithoutPlan,
    canSkipAmount: false,
    question: 'staking.alreadyScreen.staked.modalAddCoins',
    start: ROUTES.STAKING_COINS_INPUT,
  },
} as const;

/** The way that the player is on: who adds to a stake chooses no plan. */
export function useStakingFlow() {
  const { currentStakingPlan, selectedPlan } = useStaking();
  if (!currentStakingPlan) return FLOWS.first;
  return selectedPlan ? FLOWS.upgrade : FLOWS.addMore;
}
