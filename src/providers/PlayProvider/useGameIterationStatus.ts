import { useState } from 'react';
import { GET_CURRENT_GAME_ITERATION } from '@/api/documents/config';
import { GAME_ITERATION_STATUS, type ValueOf } from '@/api/enums';
import { useRecord } from '@/providers/loaders/useRecord';

/** In ms. */
export const POLL_INTERVAL = 30_000;

type Status = ValueOf<typeof GAME_ITERATION_STATUS>;

/** Where the game's present day stands; asked for while somebody plays. */
export function useGameIterationStatus(isActive: boolean): Status {
  const { data } = useRecord(GET_CURRENT_GAME_ITERATION, {}, { isActive, pollInterval: POLL_INTERVAL });
  const [status, setStatus] = useState<Status>(GAME_ITERATION_STATUS.COMPLETED);
  const latest = data?.currentGameIteration?.status;
  if (latest && latest !== status) setStatus(latest);
  return status;
}
