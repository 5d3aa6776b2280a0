import { Linking } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { toastError } from './toasts';

/** Opens an address with whatever the device has for it. Never fails: a toast then shows the address. */
export async function openUrlOrShowError(url: string | null): Promise<void> {
  if (!url) return;
  try {
    await Linking.openURL(url);
  } catch {
    tellUnopened(url);
  }
}

/** Opens what others have written down as their web site, if it is one: the device would also run other things. */
export async function openWebsite(url: string): Promise<void> {
  if (/^https?:\/\//i.test(url)) await openUrlOrShowError(url);
  else tellUnopened(url);
}

export function tellUnopened(url: string) {
  // The query may carry a session, and the system's own message may repeat it.
  const address = url.replace(/[?#].*$/, '');
  Console.error('[openUrlOrShowError] Can not open', address);
  toastError(i18n.t('general.errors.error.title'), i18n.t('general.errors.cantOpenUrl.text', { url: address }));
}
