import { useEffect, useRef, useState } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { toastOffline } from './toastOffline';

const headerPaddingTop = 70;
const minAnimationDuration = 1000;
const timeout = 30_000;
const slidingAnimationDuration = 500;

export type LoadingHeader = {
  isOpen: boolean;
  /** The height of the room that is held open above the content. */
  room: SharedValue<number>;
  /** Lets the next reload open the header; only a pull does this. */
  arm: () => void;
};

/** Shows that a reload runs: for a second at least, for half a minute at most. */
export function useLoadingHeader(refreshing: boolean): LoadingHeader {
  const { isConnected } = useAppState();
  const [isOpen, setIsOpen] = useState(false);
  const room = useSharedValue(0);
  const isArmed = useRef(true);
  const openedAt = useRef(0);

  useEffect(() => {
    if (!isArmed.current) return;
    if (refreshing && !isConnected) return toastOffline();

    const close = () => {
      isArmed.current = false;
      setIsOpen(false);
      room.set(withTiming(0, { duration: slidingAnimationDuration }));
    };
    let rest = timeout;
    if (refreshing) {
      setIsOpen(true);
      room.set(headerPaddingTop);
      openedAt.current = Date.now();
    } else {
      rest = openedAt.current + minAnimationDuration - Date.now();
      if (rest <= 0) return close();
    }
    // A later reload, or its end, takes the place of this wait.
    const timer = setTimeout(close, rest);
    return () => clearTimeout(timer);
  }, [refreshing, isConnected, room]);

  return {
    isOpen,
    room,
    arm: () => {
      isArmed.current = true;
    },
  };
}
