/*
 * Puts the login landing screen in a group of its own.
 */
import { LoginLanding } from '#/auth/LoginLanding';
import type { ScreenGroup } from './ScreenGroup';

export const screens: ScreenGroup = { LoginLanding };
