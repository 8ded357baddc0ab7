import AuthStorage from '#/core/store/AuthStorage';
import { accessScreens, appScreens, firstScreens } from './loadScreens';

/** What comes after the login's first screen. */
export function preloadLaterScreens() {
  accessScreens.preload();
  appScreens.preload();
}

/** Fetches the screens that the session check will most likely lead to, while it runs. */
export async function preloadLikelyScreens() {
  const userId = await AuthStorage.getItem('USER_ID').catch(() => undefined);
  (userId ? appScreens : firstScreens).preload();
}
