import { constructTranslatedSentence } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { Success } from '#/quarl/icons/Success';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { PAYMENT_HANDLE_DOMAIN_FOR_COPY } from './paymentHandle';

/** Tells that the link has gone to another app. */
export function useSharedNotice() {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  return () =>
    show({
      variant: 'positive',
      icon: Success,
      title: constructTranslatedSentence(t('paymentHandle.shareSuccessSnackbarText'), [
        PAYMENT_HANDLE_DOMAIN_FOR_COPY,
      ]),
    });
}
