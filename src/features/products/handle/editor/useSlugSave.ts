/*
 * Puts the prefix before a slug, starts the newAddress order with it, and on success shows a
 * snackbar before the caller hears of it.
 */
import { addPaymentHandleSlugPrefix, fillInBrand } from '#/features/products/handle/paymentHandle';
import type { PaymentHandle } from '#/features/products/handle/rememberPaymentHandle';
import { useTranslation } from '#/i18n/i18n';
import { Success } from '#/quarl/icons/Success';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { type OrderCallbacks, useOrder } from '#/shared/orders/useOrder';
import { newAddress } from './newAddress';

/** Gives the merchant's link another name, and tells how that went. */
export function useSlugSave(callbacks: OrderCallbacks<PaymentHandle>) {
  const { t } = useTranslation();
  const { show } = useSnackbar();

  const { start, isUnderWay } = useOrder(newAddress, {
    ...callbacks,
    // Stands after the spread and so replaces the caller's onSuccess, which has to be called by
    // hand below. The caller's other callbacks go to useOrder as they are.
    onSuccess(handle) {
      const title = fillInBrand(t('paymentHandle.paymentUrlUpdated'));
      show({ variant: 'positive', icon: Success, title });
      callbacks.onSuccess?.(handle);
    },
  });

  return {
    saveSlug: (slug: string) => start({ paymentHandleSlug: addPaymentHandleSlugPrefix(slug) }),
    isSaving: isUnderWay,
  };
}
