import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useUserRole } from '#/core/gates/useUserRole';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { reloadQueries } from '#/shared/requests/reloadQueries';
import { findObstacle } from './findObstacle';
import type { ProductSheetsProps } from './ProductSheets';
import type { PaymentsProduct, PaymentsProductType } from './supportedProducts';
import { isIntroduced, useFirstUse } from './useFirstUse';
import { type ProductsScreen, useOpenProduct } from './useOpenProduct';

/** Opens what the merchant presses, unless there is something to know or to do first. */
export function useProductStart(screen: ProductsScreen, activationData?: ActivationData) {
  const { isFirstUse, completeFirstUse } = useFirstUse();
  const openProduct = useOpenProduct(screen);
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const client = useApolloClient();
  const { merchantActivationStatus } = useUserRole();
  // Until the merchant's record is there, the user's role tells who takes payments, but not why
  // others don't.
  const activation = activationData?.activation ?? { status: merchantActivationStatus };
  const [sheet, setSheet] = useState<Pick<ProductSheetsProps, 'obstacle' | 'newProduct'>>({});

  /** Opens the product, or a sheet that says why the account can't use it yet. */
  const startIfAllowed = (type: PaymentsProductType | 'PAYMENT_HANDLE', start: () => void) => {
    const obstacle = findObstacle(type, activation);
    if (!obstacle) return start();
    if (activationData) return setSheet({ obstacle });
    show({ title: t('products.accountLoading') });
    reloadQueries(client, ['merchantById']);
  };

  const startProduct = ({ type, isNewLaunch }: PaymentsProduct) =>
    startIfAllowed(type, () => {
      // While the introduction loads, the product can be pressed once more.
      if (sheet.newProduct === type) return;
      if (isIntroduced(type) && isFirstUse(type)) {
        completeFirstUse(type);
        setSheet({ newProduct: type });
        return;
      }
      // Payment pages introduce themselves.
      if (type === 'payment_pages' && isNewLaunch) completeFirstUse(type);
      openProduct(type);
    });

  const closeSheet = () => setSheet({});
  const sheets: ProductSheetsProps = {
    ...sheet,
    onClose: closeSheet,
    onNext: () => {
      closeSheet();
      if (sheet.newProduct) openProduct(sheet.newProduct, { isIntroduced: true });
    },
  };
  return { startProduct, startIfAllowed, sheets };
}
