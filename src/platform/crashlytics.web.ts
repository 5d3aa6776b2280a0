export const loadCrashlytics: typeof import('./crashlytics').loadCrashlytics = async () => undefined;
