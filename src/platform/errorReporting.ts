import { isWeb, otaUpdateGroup, settings } from '@/utils/env';
import { loadCrashlytics } from './crashlytics';
import { getDeviceId } from './deviceId';

type Player = { id: string; email?: string | null };
type Severity = 'fatal' | 'error' | 'warning' | 'info' | 'debug';

type Sentry = typeof import('@sentry/react-native');

const withoutQuery = (data: object = {}) =>
  Object.fromEntries(
    Object.entries(data).map(([key, value]) => [key, typeof value === 'string' ? value.split('?')[0] : value]),
  );

let start: (service?: Sentry) => void;
/** What is reported before the set-up waits for it. */
const sentry = new Promise<Sentry | undefined>(resolve => {
  start = resolve;
});
let fetchService: () => void;
/** In a browser, the first screen comes first, unless there is something to report. */
const isWanted = new Promise<void>(resolve => {
  fetchService = resolve;
});
let crashlytics: Awaited<ReturnType<typeof loadCrashlytics>>;

/** Failures go to the crash-report services of the build; without their keys, nowhere. */
export const ErrorReporting = {
  async setup(): Promise<void> {
    crashlytics = await loadCrashlytics();
    const deviceId = await getDeviceId();
    if (!settings.sentryDsn) return start();
    if (isWeb) await isWanted;
    const service = await import('@sentry/react-native');
    service.init({
      dsn: settings.sentryDsn,
      dist: otaUpdateGroup || undefined, // an update has source maps of its own, see scripts/update.mjs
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
      beforeBreadcrumb: crumb => ({ ...crumb, data: withoutQuery(crumb.data) }),
    });
    service.setTag('deviceId', deviceId);
    service.setTag('otaUpdateGroup', otaUpdateGroup || 'null');
    start(service);
  },

  /** For when the first screen stands. */
  afterStart() {
    fetchService();
    return sentry;
  },

  /** Null when the player has left: reports neither name them nor tell what they did. */
  setUser(player: Player | null): void {
    sentry.then(service => {
      service?.setUser(player && { id: player.id, email: player.email ?? undefined });
      if (!player) service?.getIsolationScope().clearBreadcrumbs();
    });
    ErrorReporting.setupCrashlyticsUser(player).catch(error => Console.error('[ErrorReporting]', error));
  },

  async setupCrashlyticsUser(player: Player | null): Promise<void> {
    await Promise.all([crashlytics?.setUserId(player?.id ?? ''), crashlytics?.setEmail(player?.email ?? '')]);
  },

  report(failure: unknown): void {
    if (failure instanceof Error) crashlytics?.record(failure);
    fetchService();
    sentry.then(service => service?.captureException(failure));
  },

  message(text: string, severity?: Severity): void {
    fetchService();
    sentry.then(service => service?.captureMessage(text, severity));
  },
};
