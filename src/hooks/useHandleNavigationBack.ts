import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { BackHandler } from 'react-native';
import { isAndroid } from '@/utils/env';
import { useNavigation } from './useNavigation';

type Guard = {
  /** Shows or hides the dialog that asks whether to leave; its button to leave goes back. */
  setModalVisible: (isVisible: boolean) => void;
  /** What the player would lose. */
  data: unknown;
  /** Nobody is asked while this is set. */
  autoSkip?: boolean;
  /** Going back doesn't leave after the question either: only `autoSkip` lets the player out. */
  everyTime?: boolean;
};

/** Asks before the player leaves work behind: once, until `setCanGoBack(false)` arms it again. */
export function useHandleNavigationBack({ setModalVisible, data, autoSkip = false, everyTime = false }: Guard) {
  const { addListener } = useNavigation();
  const isFocused = useIsFocused();
  const [canGoBack, setCanGoBack] = useState(false);
  const isGuarding = Boolean(data) && !autoSkip;

  const ask = () => {
    setModalVisible(true);
    setCanGoBack(!everyTime);
  };
  const onRemove = useEffectEvent((event: { preventDefault: () => void }) => {
    if (!isGuarding || canGoBack) return;
    event.preventDefault();
    ask();
  });
  const onHardwareBack = useEffectEvent(() => {
    if (isGuarding) ask();
    return isGuarding;
  });

  const listen = useEffectEvent(addListener);
  useEffect(() => listen('beforeRemove', event => onRemove(event)), []);
  useEffect(() => {
    if (!isFocused || !isAndroid) return;
    const presses = BackHandler.addEventListener('hardwareBackPress', () => onHardwareBack());
    return () => presses.remove();
  }, [isFocused]);

  return { setCanGoBack };
}
