import { Buffer } from 'node:buffer';
import { randomBytes } from 'node:crypto';
import { type Answers, type OpenMemory, type Phone, safeArea } from './answers';
import { cryptography } from './cryptography';
import { measure } from './screen';

const { setTimeout } = globalThis;

/** Addresses that the app has handed to the browser. */
export const opened: string[] = [];

/** React Native's modules, and those of libraries that are made like them. */
export function reactNativeModules(
  { system, look }: Phone,
  { memory, store }: OpenMemory,
  fail: (problem: unknown) => void,
): Answers {
  const { letters, theme, top } = look;
  const screen = { width: look.width, height: look.height, scale: 3, fontScale: letters };
  return {
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    Appearance: { getColorScheme: () => theme },
    DeviceInfo: { getConstants: () => ({ Dimensions: { window: screen, screen } }) },
    ExceptionsManager: { reportException: ({ message }: { message: string }) => fail(message) },
    I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true }) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: (deadline: object) => void) =>
        setTimeout(() => work({ didTimeout: false, timeRemaining: () => 10 })),
    },
    LinkingManager: { openURL: async (address: string) => void opened.push(address) },
    NativeDOMCxx: { measure },
    NativeMicrotasksCxx: { queueMicrotask: (work: () => void) => void Promise.resolve().then(work) },
    NitroModules: { install: () => void Object.assign(globalThis, { NitroModulesProxy: cryptography }) },
    PlatformConstants: { getConstants: () => ({ reactNativeVersion: { major: 0, minor: 86, patch: 3 }, Version: 35 }) },
    QuickBase64: {
      install: () =>
        Object.assign(globalThis, {
          base64FromArrayBuffer: (data: ArrayBuffer) => Buffer.from(data).toString('base64'),
          base64ToArrayBuffer: (text: string) => new Uint8Array(Buffer.from(text, 'base64')).buffer,
        }),
    },
    RNCAsyncStorage: {
      multiGet: (keys: string[], answer: (error: null, values: unknown[]) => void) =>
        answer(
          null,
          keys.map(key => [key, memory.storage[key] ?? null]),
        ),
      multiSet(values: [string, string][], answer: (error: null) => void) {
        for (const [key, value] of values) store('storage', key, value);
        answer(null);
      },
      multiRemove(keys: string[], answer: (error: null) => void) {
        for (const key of keys) store('storage', key);
        answer(null);
      },
    },
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: safeArea(look) }) },
    RNGetRandomValues: { getRandomBase64: (count: number) => randomBytes(count).toString('base64') },
    RNViewShot: { captureRef: async () => 'file:///capture.png' },
    SourceCode: { getConstants: () => ({ scriptURL: `assets://index.${system}.bundle` }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: top }) },
  };
}
