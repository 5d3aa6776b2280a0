import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef } from 'react';
import { fetchRecord } from '@/api/requests';
import { wait } from '@/utils/delays';
import { isSessionOver } from '@/utils/graphqlErrors';

const LONGEST = 100_000;
const MOST = 20;

/**
 * Asks the same question again and again until its answer holds what is looked for. It gives up after 20 answers or 100
 * seconds, and with the screen.
 */
export function useLongPolls<Data, Variables extends OperationVariables>(query: TypedDocumentNode<Data, Variables>) {
  const client = useApolloClient();
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  return async function waitFor<Found>(
    find: (answer: Data) => Found | undefined,
    period: number,
  ): Promise<Found | undefined> {
    const end = performance.now() + LONGEST;
    for (let answers = 0; answers <= MOST && performance.now() < end && isOpen.current;) {
      try {
        const found = find(await fetchRecord(client, query, {} as Variables));
        if (found !== undefined) return found;
        answers++;
      } catch (failure) {
        if (isSessionOver(failure)) throw failure;
        Console.log('[useLongPolls] No answer', failure);
      }
      await wait(period);
    }
    return undefined;
  };
}
