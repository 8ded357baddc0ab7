/*
 * Gives a function that shows the positive snackbar for a shared link; the sentence is translated
 * and gets its brand when the function is called.
 */
import { useTranslation } from '#/i18n/i18n';
import { Success } from '#/quarl/icons/Success';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { fillInBrand } from './paymentHandle';

/** Tells that the link has gone to another app. */
export function useSharedNotice() {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  return () =>
    show({
      variant: 'positive',
      icon: Success,
      title: fillInBrand(t('paymentHandle.shareSuccessSnackbarText')),
    });
}
