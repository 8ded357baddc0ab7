/*
 * Gives a function that shows the green notice after a successful share, with the brand filled
 * into the translated sentence; PaymentHandleSheets calls it before it reports the event.
 */
import { fillInBrand } from '#/features/products/handle/paymentHandle';
import { useTranslation } from '#/i18n/i18n';
import { Success } from '#/quarl/icons/Success';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';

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
