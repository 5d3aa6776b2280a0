import { useAccessibilitySettings } from '@/providers/AccessibilitySettingsProvider/AccessibilitySettingsProvider';
import { useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useApollo } from '@/providers/ZlvApolloProvider/ZlvApolloProvider';
import { FullMaintenanceState } from './FullMaintenanceState';
import { GameMaintenanceState } from './GameMaintenanceState';
import { GlobalErrorState } from './GlobalErrorState';
import { NoNetworkConnectionState } from './NoNetworkConnectionState';
import { UpdateRequiredState } from './UpdateRequiredState';
import { usePoll } from './usePoll';

/** The dialogs that lie over the whole app, whatever screen is open. */
export function AppStateHandler() {
  const { isConnected, isUpdateRequired, isVisibleOptionalUpdate, setIsVisibleOptionalUpdate } = useAppState();
  const { isNetworkErrorDisabled } = useAccessibilitySettings();
  const { isMeFailed, isConfigFailed } = useApollo();
  const { userLoading, reloadUser } = useUser();
  const { isRefetching, refetchConfig } = useConfig();

  // Such a failure isn't retried by itself: without this, the outage would never end.
  usePoll(isMeFailed, async () => userLoading || reloadUser(), false);
  usePoll(isConfigFailed, async () => isRefetching || refetchConfig(), false);

  return (
    <>
      <BlockingState />
      {!isUpdateRequired && (
        <UpdateRequiredState isVisible={isVisibleOptionalUpdate} setIsVisible={setIsVisibleOptionalUpdate} isOptional />
      )}
      {!isNetworkErrorDisabled && !isConnected && <NoNetworkConnectionState />}
    </>
  );
}

/** One at a time, the gravest first. */
function BlockingState() {
  const { isUpdateRequired, isFullMaintenance, isGlobalApolloError, isGameMaintenance } = useAppState();
  const { isAdmin } = useUser();
  if (isUpdateRequired) return <UpdateRequiredState isVisible />;
  if (isFullMaintenance) return isAdmin ? null : <FullMaintenanceState />;
  if (isGlobalApolloError) return <GlobalErrorState />;
  return isGameMaintenance ? <GameMaintenanceState /> : null;
}
