import Toast from 'react-native-toast-message';
import { i18n } from '@/i18n/i18n';

type Position = 'top' | 'bottom';

const show = (type: string, text1: string, text2?: string, position?: Position, visibilityTime?: number) =>
  Toast.show({ type, text1, text2, position: position || 'bottom', visibilityTime });

export const toastError = (title?: string, text?: string, position?: Position, time?: number) =>
  show('error', title ?? i18n.t('general.errors.error.title'), text, position, time || 3000);

export const toastErrorUnknown = (position?: Position) =>
  toastError(i18n.t('general.errors.unknown.title'), i18n.t('general.errors.unknown.message'), position);

export const toastSuccess = (title?: string, text?: string, position?: Position) =>
  show('success', title ?? i18n.t('general.success.title'), text, position, 2000);
