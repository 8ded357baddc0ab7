import AuthStorage from '#/core/store/AuthStorage';

/** From now on nothing introduces the merchant to the handle. A store that fails has reported it. */
export function markIntroduced() {
  AuthStorage.setItem('PAYMENT_HANDLE_ONBOARDING_INITITATED', 'true').catch(() => {});
  AuthStorage.setItem('PAYMENT_HANDLE_NEW_USER', 'false').catch(() => {});
}
