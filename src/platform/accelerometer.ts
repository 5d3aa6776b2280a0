import { Accelerometer } from 'expo-sensors';

const INTERVAL = 100;

/** Reports the pull on the device, gravity included, in units of g. A device without the sensor reports nothing. */
export function onAcceleration(listener: (strength: number) => void): () => void {
  Accelerometer.setUpdateInterval(INTERVAL);
  const subscription = Accelerometer.addListener(({ x, y, z }) => listener(Math.hypot(x, y, z)));
  return () => subscription.remove();
}

/** Only browsers of iPhones ask the player first. */
export function askForMotion() {}
