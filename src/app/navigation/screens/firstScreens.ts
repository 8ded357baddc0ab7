import { NotBuiltYet } from '#/app/navigation/notBuilt/NotBuiltYet';
import { LoginLanding } from '#/features/auth/login/LoginLanding';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'first'> = { LoginLanding, Walkthrough: NotBuiltYet };
