import type { User } from '@/api/types';
import { useLoadingHook } from '@/hooks/useLoadingHook';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { SessionOverError } from '@/utils/graphqlErrors';

/** Changes the player's linked accounts, and answers the player with them. */
export function useAccountChange() {
  const { reloadUser } = useUser();
  const { isLoading, startLoading, stopLoading } = useLoadingHook();

  async function change(request: Promise<unknown>, isDone: (player: User) => boolean): Promise<User> {
    startLoading();
    const failure = await request.then(
      () => undefined,
      (reason: unknown) => ({ reason }),
    );
    const player = await reloadUser();
    stopLoading();
    if (!player) throw new SessionOverError();
    // Only the answer may have been lost.
    if (failure && !isDone(player)) throw failure.reason;
    return player;
  }
  return { isBusy: isLoading, change };
}
