import { useState } from 'react';
import { GET_QUANTUM_SPIN_GAME_CONFIG, GET_QUANTUM_SPIN_GAME_PRIZES } from '@/api/documents/rounds';
import { useRecord } from '@/providers/loaders/useRecord';

const KEPT = { fetchPolicy: 'cache-and-network' } as const;

/** What the server says of the game. */
export function useQuantumSpinConfig() {
  const rules = useRecord(GET_QUANTUM_SPIN_GAME_CONFIG, {}, KEPT);
  return { rules, config: rules.data?.quantumSpinGameConfig };
}

/** What can be won, in the order of the wheel. */
export function useQuantumSpinPrizes() {
  const record = useRecord(GET_QUANTUM_SPIN_GAME_PRIZES, {}, KEPT);
  const latest = record.data?.quantumSpinGamePrizes ?? [];
  /** An empty answer takes no wheel away. */
  const [prizes, setPrizes] = useState(latest);
  if (latest.length && latest !== prizes) setPrizes(latest);
  return { ...record, prizes };
}
