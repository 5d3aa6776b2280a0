import { useApolloClient } from '@apollo/client/react';
import { GET_CONFIG, ME } from '@/api/documents/config';
import { useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { usePoll } from '@/providers/loaders/usePoll';
import { useSession } from '@/providers/SessionProvider/SessionProvider';
import { MaintenanceModal } from './MaintenanceModal';

/** Asks until an answer tells that the maintenance is over; the overlay then goes by itself. */
export function FullMaintenanceState() {
  const { isFullMaintenance } = useAppState();
  const { sessionToken } = useSession();
  const client = useApolloClient();
  const fetchPolicy = 'no-cache';
  // Maintenance may let some players in: theirs is the answer that counts. Nobody signed in, nobody to ask about.
  usePoll(
    true,
    () => (sessionToken ? client.query({ query: ME, fetchPolicy }) : client.query({ query: GET_CONFIG, fetchPolicy })),
    false, // the providers ask at once
  );
  return <MaintenanceModal isVisible={isFullMaintenance} />;
}
