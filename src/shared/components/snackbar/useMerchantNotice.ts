import { appStore } from '#/core/store/appStore';
import { useStorageString } from '#/core/store/storageHooks';
import { type SnackbarOptions, useSnackbar } from './useSnackbar';

/**
 * For news of a merchant that may come when the user has long gone on. Whoever works for
 * another merchant by then, or has signed out, would take it for theirs and isn't told.
 */
export function useMerchantNotice() {
  const { show } = useSnackbar();
  const [merchantId] = useStorageString('MERCHANT_ID');

  return (notice: SnackbarOptions) => {
    if (appStore.getString('MERCHANT_ID') === merchantId) show(notice);
  };
}
