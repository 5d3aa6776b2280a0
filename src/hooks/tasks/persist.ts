import { sessionState } from '@/api/session';
import { wait } from '@/utils/delays';
import { SessionOverError } from '@/utils/graphqlErrors';

const TRIES = 3;
const PAUSE = 2000;

/** Tries an action of one player again, unless its failure is final. It has to see for itself what was done before. */
export async function persist<Answer>(
  act: () => Promise<Answer>,
  isFinal: (failure: unknown) => boolean = () => false,
): Promise<Answer> {
  const { sessionToken } = sessionState.value;
  for (let left = TRIES - 1; ; left--) {
    try {
      return await act();
    } catch (failure) {
      if (!left || isFinal(failure)) throw failure;
      await wait(PAUSE);
      if (sessionState.value.sessionToken !== sessionToken) throw new SessionOverError();
    }
  }
}
