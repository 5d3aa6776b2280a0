import {
  Accuracy,
  ActivityType,
  hasStartedLocationUpdatesAsync,
  type LocationObject,
  type LocationTaskOptions,
  startLocationUpdatesAsync,
  stopLocationUpdatesAsync,
} from 'expo-location';
import { defineTask } from 'expo-task-manager';
import { AppState } from 'react-native';

// The system looks for the task when the bundle loads: index.ts sees to that.

const TASK = 'walk';

type Follower = {
  onPositions: (positions: LocationObject[]) => void;
  /** The positions couldn't be started or ended. */
  onError: (failure: unknown) => void;
};
let follower: Follower | undefined;

defineTask<{ locations?: LocationObject[] }>(TASK, async ({ data, error }) => {
  if (error) Console.error('[onLocation] ERROR:', error);
  else if (data.locations) follower?.onPositions(data.locations);
});

async function stop() {
  if (await hasStartedLocationUpdatesAsync(TASK)) await stopLocationUpdatesAsync(TASK);
}

/** Android refuses to start them while nobody sees the app. */
function untilSeen(): Promise<void> {
  return new Promise(resolve => {
    if (AppState.currentState !== 'background') return resolve();
    const changes = AppState.addEventListener('change', state => {
      if (state !== 'active') return;
      changes.remove();
      resolve();
    });
  });
}

/** Starts and ends come one after another, however long each takes. The first ends what a killed app has left. */
let last: Promise<unknown> = stop().catch(() => {});

const WalkTrackerOptions: LocationTaskOptions = {
  accuracy: Accuracy.BestForNavigation,
  activityType: ActivityType.Fitness,
  timeInterval: 1000,
  distanceInterval: 0,
  pausesUpdatesAutomatically: false,
  showsBackgroundLocationIndicator: true,
};

/** Follows the player also while the phone is in the pocket; the notice says so on Android. */
export function track(next: Follower, notice: { title: string; body: string }): () => void {
  follower = next;
  const foregroundService = {
    notificationTitle: notice.title,
    notificationBody: notice.body,
    killServiceOnDestroy: true,
  };
  last = last.then(async () => {
    await untilSeen();
    if (follower === next) await startLocationUpdatesAsync(TASK, { ...WalkTrackerOptions, foregroundService });
  });
  last = last.catch(next.onError);
  return () => {
    if (follower !== next) return;
    follower = undefined;
    last = last.then(() => (follower ? undefined : stop())).catch(next.onError);
  };
}
