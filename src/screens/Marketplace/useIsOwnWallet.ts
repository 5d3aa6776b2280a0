import { useUser } from '@/providers/UserProvider/UserProvider';

/** Tells whether an address is the player's, in whatever case its letters are written. */
export function useIsOwnWallet() {
  const own = useUser().user?.walletAddress?.toLowerCase();
  return (address: string | null | undefined) => Boolean(own) && address?.toLowerCase() === own;
}
