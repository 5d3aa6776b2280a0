import { StatusBar } from 'expo-status-bar';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { HostedPage, type HostedPageHandle } from '@/platform/hostedPage';
import { type AppMessage, type GameMessage, writeAppMessage } from './bridge';
import { useUnityWrapper } from './useUnityWrapper';

export type GameHandle = {
  handleSendMessage: (message: AppMessage) => void;
  /** Gives the game the keyboard. */
  focus: () => void;
};

type Props = {
  uri: string;
  /** What a screen reader calls the game. */
  title: string;
  onMessage: (message: GameMessage) => void;
  /** The page couldn't be loaded, or has fallen silent. A host with a new key loads it anew. */
  openErrorModal?: () => void;
  /** Lays the app on its side and gives it the whole window, until the host goes. */
  isLandscape?: boolean;
  /** The game needs to hear of all that the pet meets: a run without a word has broken. */
  mustReport?: boolean;
  ref?: Ref<GameHandle>;
};

/** Runs a hosted game. While it is there, nothing disturbs the player. */
export function UnityWrapper({
  uri,
  title,
  onMessage,
  openErrorModal,
  isLandscape = false,
  mustReport = false,
  ref,
}: Props) {
  const page = useRef<HostedPageHandle>(null);
  const { handleOnMessage, onSent } = useUnityWrapper({ onMessage, openErrorModal, isLandscape, mustReport });
  useImperativeHandle(ref, () => ({
    handleSendMessage(message) {
      page.current?.post(writeAppMessage(message));
      onSent(message);
    },
    focus: () => page.current?.focus(),
  }));
  return (
    <>
      {isLandscape && <StatusBar hidden />}
      <HostedPage ref={page} uri={uri} title={title} isPrivate onMessage={handleOnMessage} onError={openErrorModal} />
    </>
  );
}
