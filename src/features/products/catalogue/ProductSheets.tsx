import { lazy, Suspense } from 'react';
import type { AccountObstacle } from './findObstacle';
import type { IntroducedProductType } from './useFirstUse';

const AccountObstacleSheet = lazy(() => import('./AccountObstacleSheet'));
const FTUXBottomSheet = lazy(() => import('./FTUXBottomSheet'));

export type ProductSheetsProps = {
  obstacle?: AccountObstacle;
  newProduct?: IntroducedProductType;
  onClose: () => void;
  /** Opens the product that was introduced. */
  onNext: () => void;
};

/** What stands between a press on a product and the product itself. */
export function ProductSheets({ obstacle, newProduct, onClose, onNext }: ProductSheetsProps) {
  return (
    <Suspense fallback={null}>
      {obstacle && <AccountObstacleSheet obstacle={obstacle} onClose={onClose} />}
      {newProduct && <FTUXBottomSheet product={newProduct} onClose={onClose} onNext={onNext} />}
    </Suspense>
  );
}
