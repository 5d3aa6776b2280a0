type Level = 'log' | 'info' | 'error';
type LogEntry = { time: string; level: Level; text: string };

const MAX_ENTRIES = 500;
const MAX_LENGTH = 2000;

/** Leaves out every object that is met a second time in one writing. */
export function getCircularReplacer() {
  const seen = new WeakSet<object>();
  return (_key: string, value: unknown) => {
    if (typeof value !== 'object' || value === null) return value;
    if (seen.has(value)) return undefined;
    seen.add(value);
    return value;
  };
}

function asText(value: unknown): string {
  if (value instanceof Error || typeof value !== 'object') return String(value);
  const replace = getCircularReplacer();
  return JSON.stringify(value, (key, item: unknown) =>
    typeof item === 'bigint' || item instanceof Error ? String(item) : replace(key, item),
  );
}

const entries: LogEntry[] = [];

function write(level: Level, values: unknown[]) {
  try {
    console[level](...values);
    // Text at once: a record may change later, and JSON knows neither errors nor big integers.
    const text = values.map(asText).join(' ').slice(0, MAX_LENGTH);
    entries.push({ time: new Date().toISOString(), level, text });
    if (entries.length > MAX_ENTRIES) entries.shift();
  } catch {
    // A value that can't be written is no reason to fail.
  }
}

/**
 * The logger of the whole app, to be called without importing it.
 * Players send its entries with their feedback: never hand it a token, a key or any other secret.
 */
const logger = {
  log: (...values: unknown[]) => write('log', values),
  info: (...values: unknown[]) => write('info', values),
  error: (...values: unknown[]) => write('error', values),
  getLocalLogs: (): readonly LogEntry[] => [...entries],
  clear() {
    entries.length = 0;
  },
};

declare global {
  var Console: typeof logger;
}

globalThis.Console = logger;
