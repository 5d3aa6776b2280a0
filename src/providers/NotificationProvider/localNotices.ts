import AsyncStorage from '@react-native-async-storage/async-storage';
import { notifications } from '@/platform/notifications';
import { addSeconds } from '@/utils/dates';

type Notice = { title: string; body: string; seconds: number };

let last = Promise.resolve();

async function replace(key: string, notice?: Notice) {
  const scheduled = await AsyncStorage.getItem(key);
  if (scheduled) {
    Console.log('Cancel Scheduled Notification', key);
    await notifications.cancel(scheduled);
    await AsyncStorage.setItem(key, '');
  }
  if (!notice) return;
  const { seconds, ...content } = notice;
  Console.log('[NotificationContext] Scheduling local notification', key, addSeconds(seconds), seconds);
  await AsyncStorage.setItem(key, await notifications.schedule(content, seconds));
}

function queue(key: string, work: () => Promise<void>): Promise<void> {
  last = last.then(work).catch(error => Console.error('[NotificationContext] Local notification', key, error));
  return last;
}

/** Leaves this notice as the only scheduled one of its kind, or none. */
export const replaceNotice = (key: string, notice?: Notice) => queue(key, () => replace(key, notice));

/** The player has left, and with them everything that they were to be told. */
export const endNotices = () => queue('all', notifications.endAll);
