import { useEffect } from 'react';
import { prepareAnimation } from '@/components/controls/Animation/Animation';
import { moveFailed } from '@/navigation/core';
import { useAccessibilitySettings } from '@/providers/AccessibilitySettingsProvider/AccessibilitySettingsProvider';
import { useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { toastRequestFailed } from '@/providers/errors/toasts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { FullMaintenanceState } from './FullMaintenanceState';
import { GameMaintenanceState } from './GameMaintenanceState';
import { GlobalErrorState } from './GlobalErrorState';
import { NoNetworkConnectionState } from './NoNetworkConnectionState';
import { UpdateRequiredState } from './UpdateRequiredState';

/** Until what the first screen needs has been fetched; the dialog about a lost connection can't fetch its picture. */
const QUIET_TIME = 5000;

/** The dialogs that lie over the whole app, whatever screen is open. */
export function AppStateHandler() {
  const { isConnected, isUpdateRequired, isVisibleOptionalUpdate, setIsVisibleOptionalUpdate } = useAppState();
  const { isNetworkErrorDisabled } = useAccessibilitySettings();

  useEffect(() => {
    const timer = setTimeout(() => prepareAnimation('cry'), QUIET_TIME);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    const subscription = moveFailed.subscribe(toastRequestFailed);
    return () => subscription.unsubscribe();
  }, []);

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
