import AsyncStorage from '@react-native-async-storage/async-storage';
import { getLocales } from 'expo-localization';
import { en } from './catalogues/en';

type Texts<T> = { readonly [K in keyof T]: T[K] extends string ? string : Texts<T[K]> };
export type TextCatalogue = Texts<typeof en>;

type Keys<T> = {
  [K in keyof T & string]: T[K] extends string ? K : `${K}.${Keys<T[K]>}`;
}[keyof T & string];
/** The dotted path of a text. */
export type TextKey = Keys<TextCatalogue>;
export type TextValues = Record<string, string | number> & { defaultValue?: string };

export const LANGUAGES = ['en', 'es', 'id', 'pl', 'ru', 'uk', 'tr'] as const;
export type Language = (typeof LANGUAGES)[number];
export const I18N_STORAGE_KEY = 'locale';

const find = (catalogue: object, key: string): string | undefined => {
  let found: unknown = catalogue;
  for (const step of key.split('.')) found = (found as Record<string, unknown> | undefined)?.[step];
  return typeof found === 'string' ? found : undefined;
};

export const i18n = {
  locale: 'en',
  t(key: TextKey, values: TextValues = {}): string {
    const text = find(en, key) ?? values.defaultValue ?? `[${key}]`;
    return text.replace(/\{\{(\w+)\}\}?/g, (_, name: string) => String(values[name] ?? `[${name}]`));
  },
};

export async function getLanguage(): Promise<string> {
  const tag = (await AsyncStorage.getItem(I18N_STORAGE_KEY)) || getLocales()[0]?.languageTag || '';
  return tag.split('-')[0] || 'en';
}

export async function setLanguage(language?: string | null): Promise<void> {
  i18n.locale = language ?? (await getLanguage());
  if (language) AsyncStorage.setItem(I18N_STORAGE_KEY, language).catch(() => {});
}
