import { GET_AI_QUOTA } from '@/api/documents/pets';
import { useRecord } from '@/providers/useRecord';

export type SystemLoadLevel = 'low' | 'medium' | 'high' | 'overloaded';

export function loadLevel(percentage: number): SystemLoadLevel {
  if (percentage >= 0 && percentage < 50) return 'low';
  if (percentage >= 50 && percentage < 90) return 'medium';
  return percentage >= 90 && percentage < 100 ? 'high' : 'overloaded';
}

const tellFailure = (failure: unknown) => Console.error('Text2ImageQuotaResponse', failure);

/** How many pictures the server may still draw for the player, and how busy it is; asked again every 10 seconds. */
export function useAIInfo() {
  const { data } = useRecord(
    GET_AI_QUOTA,
    {},
    { fetchPolicy: 'cache-and-network', pollInterval: 10_000, onError: tellFailure },
  );
  const aiQuota = data?.text2ImageQuota;
  if (!aiQuota) return {};
  const usages = Math.max(0, aiQuota.maxDailyUserUsage - aiQuota.currentDailyUserUsage);
  return {
    aiQuota,
    usagesLeft: { usages, alertType: usages ? ('warning' as const) : ('exclamation' as const) },
    currentSystemLoad: loadLevel(aiQuota.currentSystemUsagePercentage),
    dailySystemLoad: loadLevel(aiQuota.dailySystemUsagePercentage),
  };
}

export type AIInfo = ReturnType<typeof useAIInfo>;
