import { useTranslation } from '#/i18n/i18n';
import { popToTop } from '#/routes/navigationRef';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

/**
 * For a later step of a login. Its answer replaces the session that the first step has opened:
 * once it is lost, the server knows neither, and only the first step helps.
 */
export function useStartAgain() {
  const { t } = useTranslation();
  const showFailure = useFailureSnackbar();
  return () => {
    popToTop();
    showFailure(t('login.interrupted'));
  };
}
