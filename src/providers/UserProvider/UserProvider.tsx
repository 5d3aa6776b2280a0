import { createContext, type ReactNode, useContext } from 'react';
import type { User } from '@/api/types';

export type UserContextValue = {
  user: User | undefined;
  petsCount: number;
  isLoading: boolean;
  isLoaded: boolean;
  userLoading: boolean;
  userUpdated: boolean;
  isPlayer: boolean;
  isAdmin: boolean;
  isModerator: boolean;
  isCharityOrganization: boolean;
  isAdvancedLeader: boolean;
  isLeader: boolean;
  hasRole: boolean;
  isNewUser: boolean;
  setUser: (user: User) => void;
  reloadUser: () => Promise<void>;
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
  reloadUser: async () => {},
  logout: async () => {},
});

export const useUser = () => useContext(UserContext);

export function UserProvider({ children }: { children: ReactNode }) {
  return children;
}
