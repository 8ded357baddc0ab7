/*
 * Supplies the names of months, weekdays and days in the language set last. That language is a
 * variable of the module, shared by all calendars, and changing it doesn't render anything again.
 */
import type { CalendarDateObject } from './calendarDates';

/**
 * Weekdays start with Sunday, in the order of `Date.getDay()` and of the weeks from `listWeeks`.
 */
const localeNames = {
  en: {
    months: [
      'January',
      'February',
      'March',
      'April',
      'May',
      'June',
      'July',
      'August',
      'September',
      'October',
      'November',
      'December',
    ],
    weekdays: ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'],
  },
  hindi: {
    months: [
      'जनवरी',
      'फरवरी',
      'मार्च',
      'अप्रैल',
      'मई',
      'जून',
      'जुलाई',
      'अगस्त',
      'सितंबर',
      'अक्टूबर',
      'नवंबर',
      'दिसंबर',
    ],
    weekdays: ['रवि', 'सोम', 'मंगल', 'बुध', 'गुरू', 'शुक्र', 'शनि'],
  },
};

let names = localeNames.en;

/** Calendars opened from now on name their months and days in this language. */
export function setLocale(locale: keyof typeof localeNames) {
  names = localeNames[locale];
}

export function getWeekdayNames() {
  return names.weekdays;
}

export function getMonthTitle(month: number, year: number) {
  // `month` counts from 1 but the list from 0: month 3 reads entry 2, "March".
  return `${names.months[month - 1]} ${year}`;
}

export function getDayName({ day, month, year }: CalendarDateObject) {
  return `${day} ${getMonthTitle(month, year)}`;
}
