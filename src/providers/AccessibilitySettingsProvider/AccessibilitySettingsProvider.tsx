import AsyncStorage from '@react-native-async-storage/async-storage';
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { i18n } from '@/i18n/i18n';
import { askForMotion } from '@/platform/accelerometer';
import { toastSuccess } from '@/providers/errors/toasts';
import { wait } from '@/utils/delays';

const STORAGE_KEY = 'userAccessibilitySettings';

export const USER_ACCESSIBILITY_SETTINGS = { SHAKE: 'shake', VIBRATION: 'vibration' } as const;
type SettingId = (typeof USER_ACCESSIBILITY_SETTINGS)[keyof typeof USER_ACCESSIBILITY_SETTINGS];
type AccessibilitySetting = { id: SettingId; enabled: boolean };

const IDS = Object.values(USER_ACCESSIBILITY_SETTINGS);
const DEFAULTS: AccessibilitySetting[] = IDS.map(id => ({ id, enabled: true }));

const isEnabled = (settings: AccessibilitySetting[], id: string) =>
  settings.some(setting => setting.id === id && setting.enabled);

function parse(stored: string | null): AccessibilitySetting[] {
  try {
    const read = JSON.parse(stored ?? '') as AccessibilitySetting[];
    return DEFAULTS.map(({ id, enabled }) => ({ id, enabled: read.find(item => item.id === id)?.enabled ?? enabled }));
  } catch {
    return DEFAULTS;
  }
}

const AccessibilitySettingsContext = createContext({
  accessibilitySettings: DEFAULTS,
  loading: true,
  isFeedbackDisabled: false,
  isHapticDisabled: false,
  isNetworkErrorDisabled: false,
  /** For a while: afterwards the player's own setting counts again. */
  setIsFeedbackDisabled: (_value: boolean) => {},
  setIsNetworkErrorDisabled: (_value: boolean) => {},
  updateAccessibilitySettings: async (_id: SettingId, _persist?: boolean) => {},
  writeAccessibilitySettingsToStore: async (_settings?: AccessibilitySetting[], _quiet?: boolean) => {},
  getStatusById: (_id: string): boolean => true,
});

export const useAccessibilitySettings = () => useContext(AccessibilitySettingsContext);

export function AccessibilitySettingsProvider({ children }: { children: ReactNode }) {
  const [accessibilitySettings, setAccessibilitySettings] = useState(DEFAULTS);
  const [loading, setLoading] = useState(true);
  const [isShakingOff, setIsShakingOff] = useState(false);
  const [isFeedbackDisabled, setIsFeedbackDisabled] = useState(false);
  const [isHapticDisabled, setIsHapticDisabled] = useState(false);
  const [isNetworkErrorDisabled, setIsNetworkErrorDisabled] = useState(false);
  const latest = useRef(DEFAULTS);

  const change = (settings: AccessibilitySetting[]) => {
    latest.current = settings;
    setAccessibilitySettings(settings);
  };

  const apply = (settings: AccessibilitySetting[]) => {
    setIsShakingOff(!isEnabled(settings, USER_ACCESSIBILITY_SETTINGS.SHAKE));
    setIsHapticDisabled(!isEnabled(settings, USER_ACCESSIBILITY_SETTINGS.VIBRATION));
  };

  const writeAccessibilitySettingsToStore = async (settings?: AccessibilitySetting[], quiet = false) => {
    if (settings) apply(settings);
    const text = JSON.stringify(settings ?? DEFAULTS);
    const isTold = settings !== undefined && !quiet;
    try {
      await AsyncStorage.setItem(STORAGE_KEY, text);
      if (isTold) toastSuccess(undefined, i18n.t('profile.accessibilitySettings.saved'));
    } catch (error) {
      Console.error('[Accessibility] The switches were not stored', error);
    }
  };

  const updateAccessibilitySettings = async (id: SettingId, persist = true) => {
    const next = latest.current.map(setting =>
      setting.id === id ? { ...setting, enabled: !setting.enabled } : setting,
    );
    change(next);
    if (id === USER_ACCESSIBILITY_SETTINGS.SHAKE && isEnabled(next, id)) askForMotion();
    await wait(500);
    if (persist) await writeAccessibilitySettingsToStore(next);
  };

  useEffect(() => {
    AsyncStorage.getItem(STORAGE_KEY)
      .catch(() => null)
      .then(stored => {
        const settings = parse(stored);
        change(settings);
        setLoading(false);
        return writeAccessibilitySettingsToStore(settings, true);
      });
  }, []);

  return (
    <AccessibilitySettingsContext
      value={{
        accessibilitySettings,
        loading,
        isFeedbackDisabled: isShakingOff || isFeedbackDisabled,
        isHapticDisabled,
        isNetworkErrorDisabled,
        setIsFeedbackDisabled,
        setIsNetworkErrorDisabled,
        updateAccessibilitySettings,
        writeAccessibilitySettingsToStore,
        getStatusById: id => isEnabled(accessibilitySettings, id),
      }}
    >
      {children}
    </AccessibilitySettingsContext>
  );
}
