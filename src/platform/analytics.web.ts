import { settings } from '@/utils/env';

const ID = 'analyticsId';
let userId: string | null = null;

/** Tells the service's sessions apart; nothing else knows this browser by it. */
function getBrowserId(): string {
  const id = localStorage.getItem(ID) ?? crypto.randomUUID();
  localStorage.setItem(ID, id);
  return id;
}

/** A plain request: the service's own script would run beside the wallet's keys. */
async function send(event: string, details: Record<string, string>) {
  if (!settings.analyticsMeasurementId) return;
  try {
    const query = new URLSearchParams({
      v: '2',
      tid: settings.analyticsMeasurementId,
      cid: getBrowserId(),
      ...(userId && { uid: userId }),
      dl: location.origin, // the rest of the address may carry a token
      en: event,
      ...Object.fromEntries(Object.entries(details).map(([name, value]) => [`ep.${name}`, value])),
    });
    const address = `https://www.google-analytics.com/g/collect?${query}`;
    await fetch(address, { method: 'POST', mode: 'no-cors', credentials: 'omit', keepalive: true });
  } catch (error) {
    Console.error('[useAnalytics]', error);
  }
}

export const analytics: typeof import('./analytics').analytics = {
  onScreenView(name) {
    if (name) void send('screen_view', { name, platform: 'web' });
  },
  setUser(id) {
    userId = id;
  },
};

export const useAnalytics = () => analytics;
