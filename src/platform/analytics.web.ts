import { settings } from '@/utils/env';

const measurementId = settings.analyticsMeasurementId;
const queue: unknown[] = [];

// The service reads the queue by this name and takes nothing but the arguments object.
function send(..._command: unknown[]) {
  if (measurementId) queue.push(arguments);
}

if (measurementId && typeof document !== 'undefined') {
  Object.assign(globalThis, { dataLayer: queue });
  send('js', new Date());
  // The page's own address may carry a token.
  send('config', measurementId, { send_page_view: false, page_location: location.origin, page_referrer: '' });
  const script = document.createElement('script');
  script.async = true;
  script.src = `https://www.googletagmanager.com/gtag/js?id=${encodeURIComponent(measurementId)}`;
  document.head.append(script);
}

const analytics: ReturnType<typeof import('./analytics').useAnalytics> = {
  onScreenView: name => name && send('event', 'screen_view', { name, platform: 'web' }),
  setUser: id => id && send('set', { user_id: id }),
};

export const useAnalytics = () => analytics;
