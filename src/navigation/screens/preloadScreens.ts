import AuthStorage from '#/core/store/AuthStorage';
import { appScreens, firstScreens } from './loadScreens';

export function preloadAppScreens() {
  appScreens.preload();
}

/** Fetches the screens that the session check will most likely lead to, while it runs. */
export async function preloadLikelyScreens() {
  const userId = await AuthStorage.getItem('USER_ID').catch(() => undefined);
  (userId ? appScreens : firstScreens).preload();
}
