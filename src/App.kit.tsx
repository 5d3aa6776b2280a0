import '@/utils/console';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Kit } from '@/screens/Kit/Kit';

document.getElementById('splash')?.remove();

/** Stands in for the app when the bundler runs with KIT=1; no other bundle holds it. */
export function App() {
  return (
    <SafeAreaProvider>
      <Kit />
    </SafeAreaProvider>
  );
}
