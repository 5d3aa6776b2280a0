import { otaUpdateGroup, settings } from '@/utils/env';
import { loadCrashlytics } from './crashlytics';
import { getDeviceId } from './deviceId';

type Player = { id: string; email?: string | null };
type Severity = 'fatal' | 'error' | 'warning' | 'info' | 'debug';

/** Not imported at the top: a browser fetches it only when the build has somebody to report to. */
const loadSentry = async () => (settings.sentryDsn ? import('@sentry/react-native') : undefined);

const withoutQuery = (url: unknown) => (typeof url === 'string' ? url.split('?')[0] : url);

let sentry: Awaited<ReturnType<typeof loadSentry>>;
let crashlytics: Awaited<ReturnType<typeof loadCrashlytics>>;

/** Failures go to the crash-report services of the build; without their keys, nowhere. */
export const ErrorReporting = {
  async setup(): Promise<void> {
    crashlytics = await loadCrashlytics();
    const deviceId = await getDeviceId();
    const service = await loadSentry();
    if (!service) return;
    service.init({
      dsn: settings.sentryDsn,
      environment: 'production',
      enabled: !__DEV__,
      debug: false,
      enableAppHangTracking: false,
      ignoreErrors: [
        'Network request failed',
        'Failed to fetch',
        'NetworkError',
        'Image is not animal',
        'Player does not exist',
        'No native splash screen registered',
      ],
      // Addresses may carry a token in their query.
      beforeSend: event => ({ ...event, request: undefined }),
      beforeBreadcrumb: crumb =>
        crumb.data?.url ? { ...crumb, data: { ...crumb.data, url: withoutQuery(crumb.data.url) } } : crumb,
    });
    service.setTag('deviceId', deviceId);
    service.setTag('otaUpdateGroup', otaUpdateGroup || 'null');
    sentry = service;
  },

  setUser({ id, email }: Player): void {
    sentry?.setUser({ id, email: email ?? undefined });
    ErrorReporting.setupCrashlyticsUser({ id, email }).catch(error => Console.error('[ErrorReporting]', error));
  },

  async setupCrashlyticsUser({ id, email }: Player): Promise<void> {
    await Promise.all([crashlytics?.setUserId(id), crashlytics?.setEmail(email ?? '')]);
  },

  report(failure: unknown): void {
    if (failure instanceof Error) crashlytics?.record(failure);
    sentry?.captureException(failure);
  },

  message(text: string, severity?: Severity): void {
    sentry?.captureMessage(text, severity);
  },
};
