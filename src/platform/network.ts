import { addNetworkStateListener } from 'expo-network';

/** Acts whenever the device has a connection again. Answers the way to end this. */
export function onConnection(action: () => void): () => void {
  const changes = addNetworkStateListener(({ isConnected }) => isConnected && action());
  return () => changes.remove();
}
