import { Buffer } from 'node:buffer';
import { randomBytes } from 'node:crypto';
import type { Answers, OpenMemory, Phone } from './answers';
import { cryptography } from './cryptography';

const { setTimeout } = globalThis;
const screen = { width: 360, height: 760, scale: 3, fontScale: 1 };
export const frame = { x: 0, y: 0, width: screen.width, height: screen.height };
const insets = { top: 24, right: 0, bottom: 24, left: 0 };

/** Addresses that the app has handed to the browser. */
export const opened: string[] = [];
/** Tells the place of a view: all of them lie in the same one. */
export const measure = (_view: unknown, answer: (...place: number[]) => void) =>
  void setTimeout(() => answer(0, 0, frame.width, 200, 0, 100));

/** React Native's modules, and those of libraries that are made like them. */
export function reactNativeModules(
  { system }: Phone,
  { memory, store }: OpenMemory,
  fail: (problem: unknown) => void,
): Answers {
  return {
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    Appearance: { getColorScheme: () => 'light' },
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
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: { insets, frame } }) },
    RNGetRandomValues: { getRandomBase64: (count: number) => randomBytes(count).toString('base64') },
    RNViewShot: { captureRef: async () => 'file:///capture.png' },
    SourceCode: { getConstants: () => ({ scriptURL: `assets://index.${system}.bundle` }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: 24 }) },
  };
}
