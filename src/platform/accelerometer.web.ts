const GRAVITY = 9.81;

export function onAcceleration(listener: (strength: number) => void): () => void {
  const report = ({ accelerationIncludingGravity: pull }: DeviceMotionEvent) => {
    if (pull) listener(Math.hypot(pull.x ?? 0, pull.y ?? 0, pull.z ?? 0) / GRAVITY);
  };
  addEventListener('devicemotion', report);
  return () => removeEventListener('devicemotion', report);
}

/** iPhones tell a page of motion once the player has allowed it, and ask for that only after a press. */
export function askForMotion() {
  const motion = globalThis.DeviceMotionEvent as { requestPermission?: () => Promise<unknown> } | undefined;
  motion?.requestPermission?.().catch(() => {});
}

({}) as typeof import('./accelerometer.web') satisfies typeof import('./accelerometer');
