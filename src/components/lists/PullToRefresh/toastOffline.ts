import { toastError } from '@/providers/errors/toasts';

/** The same in every language. */
export const toastOffline = () => toastError('No connection', 'Make sure you have Internet connection');
