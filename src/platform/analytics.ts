import { Platform } from 'react-native';
import { hasFirebase } from '@/utils/env';

const firebase = hasFirebase ? import('@react-native-firebase/analytics') : undefined;

async function attempt(action: (service: NonNullable<Awaited<typeof firebase>>) => unknown) {
  try {
    const service = await firebase;
    if (service) await action(service);
  } catch (error) {
    Console.error('[useAnalytics]', error);
  }
}

export const analytics = {
  onScreenView(name: string): void {
    if (name)
      attempt(({ getAnalytics, logEvent }) =>
        logEvent(getAnalytics(), 'screen_view' as string, { name, platform: Platform.OS }),
      );
  },
  setUser(id: string | null): void {
    attempt(({ getAnalytics, setUserId }) => setUserId(getAnalytics(), id));
  },
};

export const useAnalytics = () => analytics;
