import { GET_SINGLE_ENERGY_ESTIMATED_GAME_REWARD } from '@/api/documents/tasks';
import type { ResultOf } from '@/api/graphql';
import { useRecord } from '@/providers/loaders/useRecord';
import { useStoredState } from '@/providers/loaders/useStoredState';

type Reward = ResultOf<typeof GET_SINGLE_ENERGY_ESTIMATED_GAME_REWARD>;

/** What one point of energy will probably earn, in wei of ZLVP; fetched for whoever shows it. */
export function usePetsEstimatedGameRewardData() {
  const [held, hold] = useStoredState<Reward | null>('PlayProvider.petsEstimatedGameRewardData', null);
  const { reload, isFailed } = useRecord(GET_SINGLE_ENERGY_ESTIMATED_GAME_REWARD, {}, { isActive: false });
  return {
    petsEstimatedGameRewardData: held,
    isEnergyRewardFailed: isFailed,
    async refetchEnergyReward() {
      const reward = await reload();
      if (reward) hold(reward);
      return reward;
    },
  };
}
