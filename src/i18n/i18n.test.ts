import AsyncStorage from '@react-native-async-storage/async-storage';
import dayjs from 'dayjs';
import { getLocales } from 'expo-localization';
import { getLanguage, i18n, LANGUAGES, setLanguage, type TextKey, textKey } from './i18n';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));
const phoneSpeaks = (languageTag: string) => jest.mocked(getLocales).mockReturnValue([{ languageTag }] as never);

beforeEach(async () => {
  await AsyncStorage.clear();
  phoneSpeaks('en-US');
  await setLanguage();
});

test.each([
  { stored: null, phone: 'pl-PL', language: 'pl' },
  { stored: null, phone: 'pt-BR', language: 'pt' },
  { stored: null, phone: 'zh-Hans-CN', language: 'zh' },
  { stored: null, phone: '', language: 'en' },
  { stored: 'uk', phone: 'en-US', language: 'uk' },
])('the interface speaks $language for $stored stored and a phone in "$phone"', async ({ stored, phone, language }) => {
  phoneSpeaks(phone);
  if (stored) await AsyncStorage.setItem('locale', stored);
  expect(await getLanguage()).toBe(language);
});

test('texts and dates change together, and only a choice of the player is stored', async () => {
  phoneSpeaks('ru-RU');
  const drawn = jest.fn();
  const stop = i18n.subscribe(drawn);
  await setLanguage();
  stop();
  expect(drawn).toHaveBeenCalledTimes(1);
  expect(i18n.t('general.cancel')).toBe('Отмена');
  expect(dayjs('2024-03-05').format('MMMM')).toBe('март');
  expect(i18n.t('general.BUTTONS.finishGame')).toBe('Finish Game');
  expect(await AsyncStorage.getItem('locale')).toBeNull();

  await setLanguage('tr');
  expect(await AsyncStorage.getItem('locale')).toBe('tr');
});

test('every language has its own words for the parts of the day', async () => {
  const times: Record<string, string[]> = {};
  for (const language of LANGUAGES) {
    await setLanguage(language);
    times[language] = ['00:30', '05:41', '12:05', '23:10'].map(time => dayjs(`2024-03-05 ${time}`).format('hh:mm a'));
  }
  expect(times).toEqual({
    en: ['12:30 am', '05:41 am', '12:05 pm', '11:10 pm'],
    es: ['12:30 a.\u00a0m.', '05:41 a.\u00a0m.', '12:05 p.\u00a0m.', '11:10 p.\u00a0m.'],
    id: ['12:30 pagi', '05:41 pagi', '12:05 siang', '11:10 malam'],
    pl: ['12:30 w\u00a0nocy', '05:41 rano', '12:05 po\u00a0poł.', '11:10 wiecz.'],
    ru: ['12:30 ночи', '05:41 утра', '12:05 дня', '11:10 вечера'],
    uk: ['12:30 ночі', '05:41 ранку', '12:05 дня', '11:10 вечора'],
    tr: ['12:30 ÖÖ', '05:41 ÖÖ', '12:05 ÖS', '11:10 ÖS'],
  });
});

test('a language without texts of its own shows English', async () => {
  phoneSpeaks('fr-FR');
  await setLanguage();
  expect([i18n.locale, i18n.t('general.cancel')]).toEqual(['fr', 'Cancel']);
});

test('of two changes at once the later one holds', async () => {
  await Promise.all([setLanguage('es'), setLanguage('en')]);
  expect([i18n.locale, i18n.t('general.cancel'), await AsyncStorage.getItem('locale')]).toEqual(['en', 'Cancel', 'en']);
});

test('placeholders are filled once, whatever the value holds and however they close', () => {
  expect(i18n.t('general.KEYS.numberAndDaysAge', { days: 12 })).toBe('12 Days Age');
  expect(i18n.t('ranks.rankLongTitle', { rank: '{{rank}} $& Rare' })).toBe('{{rank}} $& Rare Rank');
  expect(i18n.t('detailedPet.health.modalNFTisDead.text', { petName: 'Rex' })).toContain('"Rex"');
  expect(i18n.t('general.KEYS.numberAndDaysAge', { days: undefined })).toBe('… Days Age');
});

test('a counted word takes the form of its number', async () => {
  await setLanguage('ru');
  const words = (...counts: number[]) => new Set(counts.map(count => i18n.current().getDeclination(count, 'Ticket')));
  expect([...words(1, 21, 31, 101, -1)]).toEqual(['Билет']);
  expect([...words(2, 3, 4, 22, 34, 102)]).toEqual(['Билета']);
  expect([...words(0, 5, 11, 12, 14, 19, 20, 25, 111, 112, 115, 120, NaN)]).toEqual(['Билетов']);
});

test('a value of the server finds its text, or none', () => {
  expect(i18n.t(textKey('ranks.list.rare.title')!)).toBe('Rare');
  expect(['ranks.list.unknown.title', 'ranks.list', 'ranks.constructor.name'].map(textKey)).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(i18n.t('no.such.text' as TextKey)).toContain('no.such.text');
});
