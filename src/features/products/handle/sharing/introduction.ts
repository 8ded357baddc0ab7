import AuthStorage from '#/core/store/AuthStorage';

/**
 * Stores that the merchant has seen the introduction to the payment handle. The store reports its
 * own failures.
 */
export function markIntroduced() {
  AuthStorage.setItem('PAYMENT_HANDLE_ONBOARDING_INITITATED', 'true').catch(() => {});
  AuthStorage.setItem('PAYMENT_HANDLE_NEW_USER', 'false').catch(() => {});
}
