/*
 * Supplies the two screens that load without the later texts.
 */
import { LoginLanding } from '#/features/auth/login/LoginLanding';
import { Walkthrough } from '#/features/signUp/tour/Walkthrough';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'first'> = { LoginLanding, Walkthrough };
