import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { addNetworkStateListener } from 'expo-network';
import { AppState } from 'react-native';

/** Acts whenever the player, the screen or the connection is back. Answers the way to end this. */
export function onReturn(screen: NavigationProp<ParamListBase> | undefined, action: () => void) {
  const app = AppState.addEventListener('change', state => state === 'active' && action());
  const network = addNetworkStateListener(({ isConnected }) => isConnected && action());
  const leaveScreen = screen?.addListener('focus', action);
  return () => {
    app.remove();
    network.remove();
    leaveScreen?.();
  };
}
