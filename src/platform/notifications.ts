import { isDevice } from 'expo-device';
import {
  addNotificationResponseReceivedListener,
  AndroidImportance,
  cancelAllScheduledNotificationsAsync,
  cancelScheduledNotificationAsync,
  clearLastNotificationResponse,
  dismissAllNotificationsAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type NotificationResponse,
  requestPermissionsAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  unregisterForNotificationsAsync,
} from 'expo-notifications';
import { isAndroid } from '@/utils/env';

const CHANNEL = 'default';

let isSilent = false;
let last: Promise<unknown> = Promise.resolve();

setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: !isSilent,
    shouldShowList: true,
    shouldPlaySound: false,
    shouldSetBadge: false,
  }),
});

async function isAllowed() {
  const { granted } = await getPermissionsAsync();
  return granted || (await requestPermissionsAsync()).granted;
}

/** Registrations and their ends go one by one: what is answered late would undo the end, or belong to the next player. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const done = last.then(work);
  last = done.catch(error => Console.error('[NotificationContext] Push messages', error));
  return done;
}

async function register(): Promise<string> {
  let token = '';
  if (!isDevice) Console.error('[NotificationContext] Must use physical device for Push Notifications');
  else if (!(await isAllowed())) {
    Console.error('[NotificationContext] Failed to get push token for push notification!');
    return '';
  } else {
    try {
      token = String((await getDevicePushTokenAsync()).data);
    } catch (error) {
      Console.error('[NotificationContext] Error when trying to get Push token', error);
    }
  }
  if (isAndroid) {
    await setNotificationChannelAsync(CHANNEL, {
      name: CHANNEL,
      importance: AndroidImportance.MAX,
      vibrationPattern: [0, 250, 250, 250],
      lightColor: '#FF231F7C',
    });
  }
  return token;
}

export const notifications = {
  isSupported: true,

  /** Asks for permission where it is missing, and answers this installation's push token if there is one. */
  registerForPushNotificationsAsync: (): Promise<string> => inTurn(register),

  /** While it is silent, notifications are only listed, and a tapped one leads nowhere. */
  setIsSilent(value: boolean) {
    isSilent = value;
  },

  /** Reports what each notification is about that the player taps, the one that started the app included. */
  onTap(listener: (type: unknown) => void): () => void {
    const report = ({ notification }: NotificationResponse) => {
      clearLastNotificationResponse();
      const { content, trigger } = notification.request;
      // iOS puts into `data` only what stands under "body"; the rest of a push message is its payload.
      const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
      if (!isSilent) listener(content.data?.type ?? payload?.type);
    };
    const last = getLastNotificationResponse();
    if (last) report(last);
    const subscription = addNotificationResponseReceivedListener(report);
    return () => subscription.remove();
  },

  /** Answers the identifier by which the notification can be cancelled. */
  schedule: (content: { title: string; body: string }, seconds: number): Promise<string> =>
    scheduleNotificationAsync({
      content,
      trigger: { type: SchedulableTriggerInputTypes.TIME_INTERVAL, channelId: CHANNEL, seconds },
    }),
  cancel: (id: string): Promise<void> => cancelScheduledNotificationAsync(id),

  /**
   * Neither what shows nor what is to come is left. Android gives the next registration a new push token; iOS may keep
   * the old one, which the server then has to take from the former player.
   */
  async endAll(): Promise<void> {
    inTurn(unregisterForNotificationsAsync).catch(() => {}); // may have to wait for a connection
    await Promise.allSettled([cancelAllScheduledNotificationsAsync(), dismissAllNotificationsAsync()]);
  },
};
