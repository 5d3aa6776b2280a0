const GRAVITY = 9.81;

export function onAcceleration(listener: (strength: number) => void): () => void {
  const report = ({ accelerationIncludingGravity: pull }: DeviceMotionEvent) => {
    if (pull) listener(Math.hypot(pull.x ?? 0, pull.y ?? 0, pull.z ?? 0) / GRAVITY);
  };
  addEventListener('devicemotion', report);
  return () => removeEventListener('devicemotion', report);
}

({}) as typeof import('./accelerometer.web') satisfies typeof import('./accelerometer');
