import AuthStorage from '#/core/store/AuthStorage';
import { appStore } from '#/core/store/appStore';
import { isJarTaken } from '#/core/store/cookieJar';

/** If the app was closed while its user signed out, what was still to be removed goes now. */
export function finishSignOut() {
  if (!isJarTaken() || !appStore.getString('USER_ID')) return;
  AuthStorage.resetCredentialsOnLogout();
  AuthStorage.setItem('FIRST_TIME_APP_LAUNCH', 'false').catch(() => {});
}
