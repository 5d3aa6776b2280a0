import { useEffect, useEffectEvent } from 'react';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { supportChat } from '@/platform/supportChat';
import type { Chat } from '../useSupportChat';

export type SupportChatProps = {
  /** Who talks; nobody while it's closed. */
  chat?: Chat;
  onClose: () => void;
  onError: (failure: unknown) => void;
};

/** Covers the page until the messenger shows, which has a window of its own. */
export function SupportChat({ chat, onClose, onError }: SupportChatProps) {
  const end = useEffectEvent((failure?: unknown) => (failure ? onError(failure) : onClose()));
  useEffect(() => {
    if (!chat) return;
    let isAwaited = true;
    supportChat
      .open(chat.appId, chat.player, () => isAwaited)
      .then(
        () => isAwaited && end(),
        failure => isAwaited && end(failure),
      );
    return () => {
      isAwaited = false;
    };
  }, [chat]);
  return <ModalLoader isVisible={chat !== undefined} setIsVisible={onClose} />;
}
