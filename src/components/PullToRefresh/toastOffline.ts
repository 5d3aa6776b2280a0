import { toastError } from '@/providers/toasts';

/** The same in every language. */
export const toastOffline = () => toastError('No connection', 'Make sure you have Internet connection');
