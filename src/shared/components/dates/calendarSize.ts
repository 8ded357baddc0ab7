import { Dimensions } from 'react-native';

/** Wider windows, of tablets and browsers, don't need larger days. */
const WIDEST_PHONE = 480;

/** Side of a day cell; the calendar around it keeps this size when the window changes. */
export const cellSize = Math.min(Dimensions.get('window').width, WIDEST_PHONE) / 9;
export const calendarWidth = 7 * cellSize;
export const calendarHeight = 8.75 * cellSize;
/** What stays above the weeks: the month in view, and the names of the weekdays. */
export const headingHeight = 2.25 * cellSize;
