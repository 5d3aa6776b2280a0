import dayjs from 'dayjs';

/** What follows the time, from each hour on, in languages for which the date library knows only "am" and "pm". */
const partsOfDay: Record<string, [from: number, name: string][]> = {
  es: [
    [0, 'a.\u00a0m.'],
    [12, 'p.\u00a0m.'],
  ],
  id: [
    [0, 'pagi'],
    [11, 'siang'],
    [15, 'sore'],
    [19, 'malam'],
  ],
  pl: [
    [0, 'w\u00a0nocy'],
    [4, 'rano'],
    [12, 'po\u00a0poł.'],
    [18, 'wiecz.'],
  ],
  tr: [
    [0, 'ÖÖ'],
    [12, 'ÖS'],
  ],
  uk: [
    [0, 'ночі'],
    [4, 'ранку'],
    [12, 'дня'],
    [17, 'вечора'],
  ],
};

/** Teaches the date library how a language names the hours, once it has the language's other words. */
export function namePartsOfDay(language: string) {
  const parts = partsOfDay[language];
  const dates = dayjs.Ls[language] as { meridiem?: (hour: number) => string } | undefined; // missing in its types
  if (parts && dates) dates.meridiem = hour => parts.findLast(([from]) => hour >= from)![1];
}
