import { randomUUID } from 'node:crypto';
import { answering, nothing, openMemory, type Phone } from './answers';
import { expoModules, otherAnswer } from './expo';
import { reactNativeModules } from './reactNative';
import { EventEmitter, SharedObject } from './sharedObjects';

const ERROR = 3; // of the levels of logging

/** What asks for these can do without them. */
const absent = [
  'EXDevLauncher',
  'ExpoGo',
  'ExpoObserve',
  'ExpoAppMetrics',
  'NativeModulesProxy',
  'NativePerformanceCxx',
  'NativeUnimoduleProxy',
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
  'RNEdgeToEdge',
];

/** Makes each module when it is first asked for, and none that is absent. */
function finder(make: (name: string) => object) {
  const made = new Map<string, object>();
  return (name: string) => {
    if (absent.includes(name)) return undefined;
    if (!made.has(name)) made.set(name, make(name));
    return made.get(name);
  };
}

const worklets = answering(
  {
    scheduleOnUI: (work: (() => void)[]) => work.forEach(run => run()),
    runOnUISync: nothing, // readies the other thread
  },
  () => (value: unknown) => value,
);

/** In place of the phone's own side: React Native's modules, Expo's and the crypto library. */
export function installModules(phone: Phone, fail: (problem: unknown) => void) {
  const memory = openMemory(phone.memory);
  const reactNative = reactNativeModules(phone, memory, fail);
  const findModule = finder(name => answering({ getConstants: () => ({}), ...(reactNative[name] as object) }));
  const expo = expoModules(phone, memory, name => findExpo(name) as EventEmitter);
  const findExpo = finder(name => answering(Object.assign(new EventEmitter(), expo[name]), otherAnswer));

  /** There is only one thread, where each function is at home. */
  Object.defineProperty(Function.prototype, '__remoteFunction', { value: true });
  Object.assign(globalThis, {
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    __turboModuleProxy: (name: string) => findModule(name) ?? null,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) ?? null }),
    nativeLoggingHook: (text: string, level: number) => level === ERROR && fail(text),
    __workletsModuleProxy: worklets,
    jest: {}, // has the animations run here, not on a thread of the phone
    expo: {
      EventEmitter,
      NativeModule: EventEmitter,
      SharedObject,
      SharedRef: SharedObject,
      uuidv4: randomUUID,
      getViewConfig: () => ({
        validAttributes: { onLoad: true },
        directEventTypes: { topLoad: { registrationName: 'onLoad' } },
      }),
      installOnUIRuntime: nothing,
      modules: new Proxy({}, { get: (_, name) => findExpo(String(name)) }),
    },
  });
}
