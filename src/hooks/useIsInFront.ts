import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether the player sees the calling screen. What stands in no screen is always in front. */
export function useIsInFront(): boolean {
  const screen = useContext(NavigationContext);
  return useSyncExternalStore(
    tell => {
      const ends = [screen?.addListener('focus', tell), screen?.addListener('blur', tell)];
      return () => ends.forEach(end => end?.());
    },
    () => screen?.isFocused() ?? true,
  );
}
