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
  const open = useEffectEvent(({ appId, player }: Chat) => supportChat.open(appId, player).then(onClose, onError));
  useEffect(() => {
    if (chat) void open(chat);
  }, [chat]);
  return <ModalLoader isVisible={chat !== undefined} />;
}
