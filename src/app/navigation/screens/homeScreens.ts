/*
 * Puts the bottom tabs behind the `Home` route.
 */
import { BottomTabsNavigation } from '#/app/navigation/tabs/BottomTabsNavigation';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'home'> = { Home: BottomTabsNavigation };
