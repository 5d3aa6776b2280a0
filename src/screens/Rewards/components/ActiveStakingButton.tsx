import { Button } from '@/components/controls/Button/Button';
import { useHasPassed } from '@/hooks/useCountdown';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { getStakingPlanColor, useStaking } from '@/providers/StakingProvider/StakingProvider';

/** By how much the player's stake raises the rewards, while it lasts. */
export function ActiveStakingButton() {
  const { currentStakingPlan, currentPlanBoost, stakingPlans } = useStaking();
  const { navigateToStaking } = useNavigation();
  const isOver = useHasPassed(currentStakingPlan?.endDate);
  if (!currentStakingPlan || isOver || !currentPlanBoost || !stakingPlans) return null;
  const color = getStakingPlanColor(currentStakingPlan.stakingPlanId, stakingPlans);
  return (
    <Button
      type="outline"
      size="sm"
      debouncedPress
      title={`+${currentPlanBoost}%`}
      textStyles={color ? { color } : undefined}
      onPress={() => navigateToStaking(ROUTES.STAKING_ALREADY)}
    />
  );
}
