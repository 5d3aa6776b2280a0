import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { SHARE_FEEDBACK } from '@/api/documents/account';
import { carryOut } from '@/api/requests';
import { useHaptic } from '@/hooks/useHaptic';
import { onAcceleration } from '@/platform/accelerometer';
import {
  useAccessibilitySettings,
  USER_ACCESSIBILITY_SETTINGS,
} from '@/providers/AccessibilitySettingsProvider/AccessibilitySettingsProvider';
import { toastErrorUnknown, toastSuccess } from '@/providers/errors/toasts';
import { useModal } from '@/providers/ModalProvider/ModalProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { getCircularReplacer } from '@/utils/console';
import { waitForNotification } from '@/utils/delays';
import { isAndroid } from '@/utils/env';

/** In units of g. */
const SHAKE = isAndroid ? 5 : 4;

async function sendFeedback(client: ApolloClient, message: string) {
  const logs = JSON.stringify(Console.getLocalLogs(), getCircularReplacer());
  await carryOut(client, SHARE_FEEDBACK, { message, logs });
}

export function useShareYourFeedback(isFeedbackDisabled: boolean) {
  const { user } = useUser();
  const { isVisible: isDialogOpen } = useModal();
  const { triggerHeavy } = useHaptic();
  const settings = useAccessibilitySettings();
  const [isOpen, setIsOpen] = useState(false);
  /** Known at once: a sheet that the player closed while it was sending isn't closed again. */
  const isWanted = useRef(false);
  const [message, setMessage] = useState('');
  const [isEmptied, setIsEmptied] = useState(false);
  const client = useApolloClient();
  const [isSending, setIsSending] = useState(false);

  const open = useEffectEvent(() => {
    isWanted.current = true;
    void triggerHeavy();
    setMessage('');
    setIsEmptied(false);
    setIsOpen(true);
  });

  const isHidden = isFeedbackDisabled || isDialogOpen;
  const isListening = Boolean(user) && !isHidden && !isOpen;
  useEffect(() => {
    if (!isListening) return;
    const stop = onAcceleration(strength => {
      if (strength < SHAKE) return;
      stop(); // a shake is many readings
      open();
    });
    return stop;
  }, [isListening]);

  const close = async () => {
    if (!isWanted.current) return;
    isWanted.current = false;
    await settings.writeAccessibilitySettingsToStore(settings.accessibilitySettings);
    setIsOpen(false);
  };

  return {
    isHidden,
    isOpen,
    close,
    message,
    isEmptied,
    changeMessage: (text: string) => {
      if (text === message) return;
      setMessage(text);
      setIsEmptied(!text);
    },
    isShakingOff: !settings.getStatusById(USER_ACCESSIBILITY_SETTINGS.SHAKE),
    /** Counts from the moment when the sheet closes. */
    toggleShaking: () => settings.updateAccessibilitySettings(USER_ACCESSIBILITY_SETTINGS.SHAKE, false),
    isSending,
    submit: async () => {
      Keyboard.dismiss();
      setIsSending(true);
      const isSent = await sendFeedback(client, message).then(
        () => true,
        () => false,
      );
      setIsSending(false);
      if (!isSent) return toastErrorUnknown();
      toastSuccess();
      await waitForNotification();
      await close();
    },
  };
}
