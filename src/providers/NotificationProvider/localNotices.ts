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

/** Leaves this notice as the only scheduled one of its kind, or none. */
export function replaceNotice(key: string, notice?: Notice): Promise<void> {
  last = last
    .then(() => replace(key, notice))
    .catch(error => Console.error('[NotificationContext] Local notification', key, error));
  return last;
}
