import type { User } from '@/api/types';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { within } from '@/utils/delays';
import { isSessionOver } from '@/utils/graphqlErrors';
import { useLoadingHook } from './useLoadingHook';

/** So long somebody is kept who waits to learn what became of the change. */
const PATIENCE = 15_000;

/** Changes something of the player's own record. */
export function useUserChange() {
  const { setUser, reloadUser } = useUser();
  const { isLoading, startLoading, stopLoading } = useLoadingHook();

  async function send(request: Promise<Partial<User>>, isDone: (player: User) => boolean): Promise<unknown> {
    try {
      setUser(await request);
      void reloadUser();
    } catch (failure) {
      const player = isSessionOver(failure) ? undefined : await within(PATIENCE, reloadUser());
      if (!player || !isDone(player)) throw failure;
      return failure;
    }
  }

  return {
    isBusy: isLoading,
    /**
     * The request brings what has changed. When it fails, the record tells whether it was done all the same: then the
     * failure is answered, else thrown.
     */
    change(...args: Parameters<typeof send>) {
      startLoading();
      return send(...args).finally(stopLoading);
    },
  };
}
