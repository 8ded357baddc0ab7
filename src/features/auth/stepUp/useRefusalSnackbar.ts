import { formatApolloError } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

/** Tells why something was turned down, as far as the reason is known. */
export function useRefusalSnackbar() {
  const { t } = useTranslation();
  const showFailure = useFailureSnackbar();
  return (reason?: string | null) =>
    showFailure(reason ? formatApolloError(reason) : t('snackbars.generalNegativeText'));
}
