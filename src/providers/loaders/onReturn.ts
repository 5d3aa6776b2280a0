import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { AppState } from 'react-native';
import { onConnection } from '@/platform/network';

/** Acts whenever the player, the screen or the connection is back. Answers the way to end this. */
export function onReturn(screen: NavigationProp<ParamListBase> | undefined, action: () => void) {
  const app = AppState.addEventListener('change', state => state === 'active' && action());
  const leaveNetwork = onConnection(action);
  const leaveScreen = screen?.addListener('focus', action);
  return () => {
    app.remove();
    leaveNetwork();
    leaveScreen?.();
  };
}
