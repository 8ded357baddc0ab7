import AuthStorage from '#/core/store/AuthStorage';
import { screenFiles } from './loadScreens';

/** What comes after the login's first screen. */
export function preloadLaterScreens() {
  screenFiles.access.preload();
  screenFiles.home.preload();
}

/** What the tabs lead to, and the lock, which may close while there is no connection. */
export function preloadScreensBesideTabs() {
  screenFiles.app.preload();
  screenFiles.access.preload();
}

/** Fetches the screens that the session check will most likely lead to, while it runs. */
export async function preloadLikelyScreens() {
  const userId = await AuthStorage.getItem('USER_ID').catch(() => undefined);
  (userId ? screenFiles.home : screenFiles.first).preload();
}
