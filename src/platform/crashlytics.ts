import { hasFirebase } from '@/utils/env';

/** The phones' own crash service; nothing where the build has no keys for it. */
export async function loadCrashlytics() {
  if (!hasFirebase) return undefined;
  const { getCrashlytics, recordError, setAttribute, setUserId } = await import('@react-native-firebase/crashlytics');
  const service = getCrashlytics();
  return {
    record: (error: Error) => recordError(service, error),
    setUserId: (id: string) => setUserId(service, id),
    setEmail: (email: string) => setAttribute(service, 'email', email),
  };
}
