import { LoginLanding } from '#/features/auth/login/LoginLanding';
import type { ScreenGroup } from './ScreenGroup';

export const screens: ScreenGroup = { LoginLanding };
