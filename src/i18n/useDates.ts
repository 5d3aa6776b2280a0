import { useSyncExternalStore } from 'react';
import * as dates from '@/utils/dates';
import { i18n, type Texts } from './i18n';
import { useTexts } from './useTexts';

// New functions for each language: a component keeps what an old one answered.
const formatters = (_texts: Texts) => ({
  dateFormatter: (date: string | number) => dates.dateFormatter(date),
  dateFormatterFull: (date: string | number) => dates.dateFormatterFull(date),
  dateFormatterDay: (date: string | number) => dates.dateFormatterDay(date),
  dateFormatterDayMonth: (date: string | number) => dates.dateFormatterDayMonth(date),
  dateFormatterYear: (date: string | Date) => dates.dateFormatterYear(date),
  dateFormatterDayMonthYear: (date: string | Date) => dates.dateFormatterDayMonthYear(date),
});

/** Dates for components: the formatters change with the language, and the component draws anew. */
export const useDates = () => formatters(useTexts());

function subscribe(listener: () => void) {
  const unsubscribe = i18n.subscribe(listener);
  const minutes = setInterval(listener, 60_000);
  return () => {
    unsubscribe();
    clearInterval(minutes);
  };
}

/** "3 minutes ago": follows the language and the time. */
export const useDateFromNow = (date: string | Date) => useSyncExternalStore(subscribe, () => dates.dateFromNow(date));

/** The day on which something ends that begins now and takes so many days. */
export const useFinishDate = (days: number) =>
  useSyncExternalStore(subscribe, () => dates.dateFormatterYear(dates.getFinishAt(days)));
