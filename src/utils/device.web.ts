const { userAgent = '' } = globalThis.navigator ?? {};

const systems: [name: string, pattern: RegExp][] = [
  ['Android', /Android/],
  ['iOS', /iPhone|iPad|iPod/],
  ['Windows', /Windows/],
  ['Mac OS', /Macintosh/],
  ['Linux', /Linux/],
];
export const osName = systems.find(([, pattern]) => pattern.test(userAgent))?.[0] ?? '';

const [apple, android] = /iPhone|iPad|iPod|Macintosh|Android [\d.]+; ([^;)]+?)(?: Build|[;)])/.exec(userAgent) ?? [];
export const getFullDeviceName = () => android ?? apple ?? '';

({}) as typeof import('./device.web') satisfies typeof import('./device');
