import { LoginLanding } from '#/auth/LoginLanding';
import type { ScreenGroup } from './ScreenGroup';

export const firstScreens: ScreenGroup = { LoginLanding };
