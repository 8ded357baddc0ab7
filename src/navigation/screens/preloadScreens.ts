import AuthStorage from '#/core/store/AuthStorage';
import { loadAppScreens, loadFirstScreens } from './loadScreens';

/** What can't be loaded now is asked for again when it is shown, and fails there. */
const ignoreFailure = () => {};

export function preloadAppScreens() {
  loadAppScreens().catch(ignoreFailure);
}

/** Fetches the screens that the session check will most likely lead to, while it runs. */
export function preloadLikelyScreens() {
  AuthStorage.getItem('USER_ID')
    .then((userId) => (userId ? loadAppScreens() : loadFirstScreens()))
    .catch(ignoreFailure);
}
