import AuthStorage from '#/core/store/AuthStorage';
import RouteNames from '#/routes/RouteNames';

/**
 * Where the user proves the second factor: the one that is not the way they signed
 * in. A store that can't be read has reported it, and the phone is the usual second.
 */
export async function findStepUpRoute() {
  const source = await AuthStorage.getItem('USER_LOGIN_SOURCE').catch(() => undefined);
  return source === 'PHONE' ? RouteNames.TWO_FACTOR_AUTH_PASSWORD : RouteNames.TWO_FACTOR_AUTH_OTP;
}
