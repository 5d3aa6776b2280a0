import { useApolloClient } from '@apollo/client/react';
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { ME } from '@/api/documents/config';
import { fetchRecord } from '@/api/requests';
import { sessionState } from '@/api/session';
import type { User } from '@/api/types';
import { useAnalytics } from '@/platform/analytics';
import { ErrorReporting } from '@/platform/errorReporting';
import { useOnMaintenance } from '@/providers/loaders/useOnMaintenance';
import { usePoll } from '@/providers/loaders/usePoll';
import { useSession } from '@/providers/SessionProvider/SessionProvider';
import { useApollo } from '@/providers/ZlvApolloProvider/ZlvApolloProvider';
import { now } from '@/utils/clock';
import { dateDiffInMinutes } from '@/utils/dates';
import { isSessionOver } from '@/utils/graphqlErrors';
import { equal } from '@/utils/records';
import { forgetDeletion } from './accountDeletion';

/** In minutes. */
const delayForNewUser = 240;

type UserContextValue = {
  /** None without a session, and until the player has loaded. */
  user: User | undefined;
  petsCount: number;
  /** A load is running that the session or full maintenance caused. */
  isLoading: boolean;
  /** The app has once known who the player is, or that nobody is signed in. */
  isLoaded: boolean;
  userLoading: boolean;
  /** The last fetch brought another record than the one that was held. */
  userUpdated: boolean;
  isPlayer: boolean;
  isAdmin: boolean;
  isModerator: boolean;
  isCharityOrganization: boolean;
  isAdvancedLeader: boolean;
  isLeader: boolean;
  hasRole: boolean;
  isNewUser: boolean;
  /** Puts what a change has brought into the record as it is then. A "Me" that was asked for before can't undo it. */
  setUser: (changes: Partial<User>) => void;
  /** Answers the player as they are known then: as before, when it has failed. Never rejects. */
  reloadUser: () => Promise<User | undefined>;
  logout: () => Promise<void>;
};

const UserContext = createContext<UserContextValue>({
  user: undefined,
  petsCount: 0,
  isLoading: false,
  isLoaded: false,
  userLoading: false,
  userUpdated: false,
  isPlayer: false,
  isAdmin: false,
  isModerator: false,
  isCharityOrganization: false,
  isAdvancedLeader: false,
  isLeader: false,
  hasRole: false,
  isNewUser: false,
  setUser: () => {},
  reloadUser: async () => undefined,
  logout: async () => {},
});

export const useUser = () => useContext(UserContext);

/** A record counts only with the session that it was fetched for. */
type Held = { sessionToken: string | null; user?: User; petsCount: number };

const nobody: Held = { sessionToken: null, petsCount: 0 };

export function UserProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const analytics = useAnalytics();
  const { isFullMaintenance, isMeFailed } = useApollo();
  const { sessionToken, isLoaded: isSessionLoaded, setSessionToken } = useSession();
  const [held, setHeld] = useState(nobody);
  const latest = useRef(nobody);
  const turns = useRef({ asked: 0, answered: 0 });
  const [userUpdated, setUserUpdated] = useState(false);
  const [fetches, setFetches] = useState(0);
  const [loads, setLoads] = useState(0);
  const [isLoaded, setIsLoaded] = useState(false);

  const hold = (next: Held) => {
    latest.current = next;
    setHeld(next);
    setIsLoaded(true);
  };

  const receive = (me: User, count: number) => {
    ErrorReporting.setUser(me);
    // A request ends with its session: this answer belongs to the present one.
    const current = sessionState.value.sessionToken;
    const known = latest.current.sessionToken === current ? latest.current.user : undefined;
    const isStale = equal(known, me);
    Console.log(isStale ? '[UserContext] User stale' : '[UserContext] User updated');
    if (!isStale) setUserUpdated(true);
    hold({ sessionToken: current, user: isStale ? known : me, petsCount: count });
  };

  const reloadUser = (): Promise<User | undefined> => {
    const turn = ++turns.current.asked;
    setFetches(count => count + 1);
    setUserUpdated(false);
    Console.log('[UserContext] Reloading user..');
    return fetchRecord(client, ME, {})
      .then(answer => {
        if (turn < turns.current.answered) return;
        turns.current.answered = turn;
        receive(answer.me, answer.petsCount);
      })
      .catch(failure => {
        if (isSessionOver(failure)) return;
        Console.error('[UserContext] Reload error', failure);
        ErrorReporting.report(failure);
      })
      .then(() => latest.current.user)
      .finally(() => setFetches(count => count - 1));
  };

  const load = () => {
    setLoads(count => count + 1);
    Console.log(sessionToken ? '[USER] Fetching user' : '[USER] Load empty user as sessionToken is empty');
    if (!sessionToken) hold(nobody);
    Promise.resolve(sessionToken && reloadUser()).then(() => setLoads(count => count - 1));
  };
  const open = useEffectEvent(load);
  useEffect(() => {
    if (isSessionLoaded) open();
  }, [isSessionLoaded, sessionToken]);
  useOnMaintenance(() => isSessionLoaded && load());

  const { user, petsCount } = held.sessionToken === sessionToken ? held : nobody;
  // Not every failure is retried by itself. Full maintenance is waited for by its own dialog.
  const isMissing = !user && !isFullMaintenance;
  usePoll(Boolean(sessionToken) && (isMeFailed || isMissing), async () => fetches > 0 || reloadUser(), false);

  const id = user?.id;
  useEffect(() => {
    if (id) analytics.setUser(id);
  }, [analytics, id]);

  const isNewUser = useMemo(
    // oxlint-disable-next-line react/purity -- the age counts at the moment when the record changes
    () => user !== undefined && dateDiffInMinutes(new Date(now()), user.createdAt) < delayForNewUser,
    [user],
  );
  const role = user?.role;
  return (
    <UserContext
      value={{
        user,
        petsCount,
        isLoading: loads > 0,
        isLoaded,
        userLoading: fetches > 0,
        userUpdated,
        isPlayer: role === 'PLAYER',
        isAdmin: role === 'ADMIN',
        isModerator: role === 'MODERATOR',
        isCharityOrganization: role === 'CHARITY',
        isAdvancedLeader: role === 'ADVANCED_LEADER',
        isLeader: role === 'LEADER' || role === 'ADVANCED_LEADER',
        hasRole: role === 'MODERATOR' || role === 'ADMIN',
        isNewUser,
        setUser(changes) {
          const { user: known, ...rest } = latest.current;
          if (!known || rest.sessionToken !== sessionState.value.sessionToken) return;
          turns.current.answered = ++turns.current.asked;
          hold({ ...rest, user: { ...known, ...changes } });
        },
        reloadUser,
        logout() {
          void forgetDeletion();
          return setSessionToken(null);
        },
      }}
    >
      {children}
    </UserContext>
  );
}
