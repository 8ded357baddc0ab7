import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { MERCHANT_BUSINESS_CATEGORIES_QUERY } from '#/features/activation/documents';
import { useTranslation } from '#/i18n/i18n';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';

/** All lines of business that a merchant can choose from; none until they have loaded. */
export function useBusinessCategories({ skip = false } = {}) {
  const { t } = useTranslation();
  const { show, close } = useSnackbar();
  const { data, error, refetch } = useQuery(
    MERCHANT_BUSINESS_CATEGORIES_QUERY,
    skip ? skipToken : { variables: { searchQuery: '' } },
  );

  const reload = () => {
    close();
    // The failure shows through `error`, as that of the first request does.
    refetch().catch(() => {});
  };

  const showFailure = useEffectEvent(() =>
    show({
      variant: 'negative',
      title: t('activation.merchantCategoriesFetchError'),
      action: { label: t('snackbars.retry'), onClick: reload },
      autoHide: false,
    }),
  );
  useEffect(() => {
    if (error) showFailure();
  }, [error]);

  return { categories: data?.merchantBusinessCategories ?? [], reloadCategories: reload };
}
