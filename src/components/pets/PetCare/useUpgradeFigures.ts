import type { TypedDocumentNode } from '@apollo/client';
import { useEffect, useEffectEvent } from 'react';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useRecord } from '@/providers/loaders/useRecord';
import type { CareSheetProps } from './care';

/** What an upgrade brings. Asked for when its sheet opens, with `fetch` before that, and again for a changed pet. */
export function useUpgradeFigures<Data>(
  query: TypedDocumentNode<Data, { petId: string }>,
  isAvailable: boolean,
  { pet, isVisible, fetch = false }: CareSheetProps,
) {
  const { data, isRefreshing, refresh } = useRecord(
    query,
    { petId: pet.id },
    { isActive: false, onError: failure => errorsHandler(failure, true) },
  );
  const isWanted = isAvailable && (isVisible || fetch);
  const ask = useEffectEvent(refresh);
  useEffect(() => {
    if (isWanted) void ask();
  }, [isWanted, pet]);
  return { figures: data, isLoading: isRefreshing };
}
