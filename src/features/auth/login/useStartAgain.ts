import { useTranslation } from '#/i18n/i18n';
import { popToTop } from '#/routes/navigationRef';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

/**
 * Returns to the first step of the login. The server opens a new session with each step, so if the
 * answer to a later one is lost, the app has no valid session to go on with.
 */
export function useStartAgain() {
  const { t } = useTranslation();
  const showFailure = useFailureSnackbar();
  return () => {
    popToTop();
    showFailure(t('login.interrupted'));
  };
}
