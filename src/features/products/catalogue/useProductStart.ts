import { useState } from 'react';
import { useUserRole } from '#/core/gates/useUserRole';
import type { ActivationData } from '#/graphql/ActivationData';
import { findObstacle } from './findObstacle';
import type { ProductSheetsProps } from './ProductSheets';
import type { PaymentsProduct, PaymentsProductType } from './supportedProducts';
import { isIntroduced, useFirstUse } from './useFirstUse';
import { type ProductsScreen, useOpenProduct } from './useOpenProduct';

/** Opens what the merchant presses, unless there is something to know or to do first. */
export function useProductStart(screen: ProductsScreen, activationData?: ActivationData) {
  const { isFirstUse, completeFirstUse } = useFirstUse();
  const openProduct = useOpenProduct(screen);
  const { merchantActivationStatus } = useUserRole();
  // Until the merchant's record is there, its role on file says enough.
  const activation = activationData?.activation ?? { status: merchantActivationStatus };
  const [sheet, setSheet] = useState<Pick<ProductSheetsProps, 'obstacle' | 'newProduct'>>({});

  /** Opens the product, or a sheet that says why the account can't use it yet. */
  const startIfAllowed = (type: PaymentsProductType | 'PAYMENT_HANDLE', start: () => void) => {
    const obstacle = findObstacle(type, activation);
    if (obstacle) setSheet({ obstacle });
    else start();
  };

  const startProduct = ({ type, isNewLaunch }: PaymentsProduct) =>
    startIfAllowed(type, () => {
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
