import { GET_AI_QUOTA } from '@/api/documents/pets';
import type { ResultOf } from '@/api/graphql';
import { useRecord } from '@/providers/loaders/useRecord';

export type SystemLoadLevel = 'low' | 'medium' | 'high' | 'overloaded';

function loadLevel(percentage: number): SystemLoadLevel {
  if (percentage >= 0 && percentage < 50) return 'low';
  if (percentage >= 50 && percentage < 90) return 'medium';
  return percentage >= 90 && percentage < 100 ? 'high' : 'overloaded';
}

/** Nothing until the server has answered. */
export type AIInfo = {
  aiQuota?: ResultOf<typeof GET_AI_QUOTA>['text2ImageQuota'];
  usagesLeft?: number;
  currentSystemLoad?: SystemLoadLevel;
  dailySystemLoad?: SystemLoadLevel;
};

const tellFailure = (failure: unknown) => Console.error('Text2ImageQuotaResponse', failure);

/** How many pictures the server may still draw for the player, and how busy it is; asked again every 10 seconds. */
export function useAIInfo(): AIInfo {
  const { data } = useRecord(
    GET_AI_QUOTA,
    {},
    { fetchPolicy: 'cache-and-network', pollInterval: 10_000, onError: tellFailure },
  );
  const aiQuota = data?.text2ImageQuota;
  if (!aiQuota) return {};
  return {
    aiQuota,
    usagesLeft: Math.max(0, aiQuota.maxDailyUserUsage - aiQuota.currentDailyUserUsage),
    currentSystemLoad: loadLevel(aiQuota.currentSystemUsagePercentage),
    dailySystemLoad: loadLevel(aiQuota.dailySystemUsagePercentage),
  };
}
