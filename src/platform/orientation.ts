import { lockAsync, OrientationLock } from 'expo-screen-orientation';

/** Lays the picture on its side, or stands it up again, however the phone is held. */
export const turnScreen = (isLandscape: boolean): Promise<void> =>
  lockAsync(isLandscape ? OrientationLock.LANDSCAPE : OrientationLock.PORTRAIT_UP);
