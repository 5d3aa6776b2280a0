import { useState } from 'react';
import { PERMISSION_TYPES, useHandlePermission } from '@/components/dialogs/PermissionModal/useHandlePermission';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { ROUTES } from '@/navigation/routes';
import { walkSensors } from '@/platform/walkSensors';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastNotAllowedInDevClient } from '@/providers/errors/toasts';
import { within } from '@/utils/delays';
import { isRunningInDevClient, isWeb } from '@/utils/env';

/** A browser looks for the first position for 10 s, and never answers when its question is just closed. */
const PATIENCE = 11_000;

export function useWelcomeScreen() {
  const { pop, replace } = useNavigation();
  const permissions = useHandlePermission(PERMISSION_TYPES.LOCATION);
  const [isAsking, setIsAsking] = useState(false);
  /** Why there can be no walk here. */
  const [problem, setProblem] = useState<'notSupported' | 'notPrecise'>('notSupported');
  const problemDialog = useVisibleHook();

  async function ask() {
    const access = await walkSensors.askForPositions();
    if (access === 'missing') return problemDialog.open();
    if (access === 'rough') {
      setProblem('notPrecise');
      return problemDialog.open();
    }
    if (access === 'granted') {
      const pedometer = await walkSensors.askForSteps();
      return replace(ROUTES.MOVE_TO_EARN_PROGRESS, { permissions: { pedometer } });
    }
    if (isWeb) return permissions.openModalNoPermissionsGlobalWeb();
    permissions.setIsGlobalLocationSetting(access === 'off');
    permissions.openModalNoPermissionsGlobal();
  }

  return {
    isAsking,
    problem,
    problemDialog,
    renderPermissions: permissions.renderItem,
    async startWalking() {
      if (isRunningInDevClient) {
        toastNotAllowedInDevClient();
        return pop();
      }
      setIsAsking(true);
      const asked = ask().catch(failure => errorsHandler(failure, true));
      await (isWeb ? within(PATIENCE, asked) : asked); // then the player can ask again
      setIsAsking(false);
    },
  };
}
