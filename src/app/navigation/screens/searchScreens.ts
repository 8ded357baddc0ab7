/*
 * Maps the one route of the search group to its component.
 */
import { Search } from '#/features/home/search/Search';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'search'> = { Search };
