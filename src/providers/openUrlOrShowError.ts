import { Linking } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { toastError } from './toasts';

/** Opens an address with whatever the device has for it. Never fails: a toast then shows the address. */
export async function openUrlOrShowError(url: string): Promise<void> {
  try {
    await Linking.openURL(url);
  } catch (error) {
    Console.error('[openUrlOrShowError]', error);
    toastError(i18n.t('general.errors.error.title'), i18n.t('general.errors.cantOpenUrl.text', { url }));
  }
}
