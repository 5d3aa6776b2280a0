import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useTexts } from '@/i18n/useTexts';
import { HostedPage, type HostedPageHandle } from '@/platform/hostedPage';
import { chatPageUrl, chatScriptUrl, serverUrl } from '@/utils/env';
import type { Chat } from '../useSupportChat';
import type { SupportChatProps } from './SupportChat';

const PATIENCE = 30_000;

/** In a frame that reaches nothing of the app: its script comes from outside. */
function Messenger({ chat: { appId, player }, onClose, onError }: SupportChatProps & { chat: Chat }) {
  const { t } = useTexts();
  const page = useRef<HostedPageHandle>(null);
  const [isOpen, setIsOpen] = useState(false);

  const fail = () => onError(new Error('The support chat does not open'));
  const giveUp = useEffectEvent(fail);
  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isOpen]);

  /** What its page says, see public/support.js. */
  const answers: Partial<Record<string, () => void>> = {
    ready: () =>
      page.current?.post(
        JSON.stringify({
          script: new URL(chatScriptUrl + appId, serverUrl).href,
          player: {
            app_id: appId,
            ...(player && { email: player.email, user_id: player.userId, ...player.customAttributes }),
          },
        }),
      ),
    open: () => setIsOpen(true),
    closed: onClose,
    failed: fail,
  };
  return (
    <>
      <HostedPage
        ref={page}
        uri={chatPageUrl}
        title={t('profile.menuItems.support.title')}
        onMessage={message => answers[String(message)]?.()}
      />
      {!isOpen && (
        <View style={[StyleSheet.absoluteFill, styles.loader]}>
          <LoadingComponent />
        </View>
      )}
    </>
  );
}

export function SupportChat({ chat, ...ends }: SupportChatProps) {
  const { t } = useTexts();
  return (
    <ModalBottom
      isVisible={chat !== undefined}
      onClose={ends.onClose}
      titleText={t('profile.menuItems.support.title')}
      modalHeight="95%"
      ownScroll
      containerStyle={styles.content}
    >
      {chat && <Messenger chat={chat} {...ends} />}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0, paddingBottom: 0 },
  loader: { justifyContent: 'center' },
});
