import { lazySheet } from '#/shared/components/sheets/lazySheet';
import type { AccountObstacle } from './findObstacle';
import type { IntroducedProductType } from './useFirstUse';

const AccountObstacleSheet = lazySheet(() => import('./AccountObstacleSheet'));
const FTUXBottomSheet = lazySheet(() => import('./FTUXBottomSheet'));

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
    <>
      {obstacle && <AccountObstacleSheet obstacle={obstacle} onClose={onClose} />}
      {newProduct && <FTUXBottomSheet product={newProduct} onClose={onClose} onNext={onNext} />}
    </>
  );
}
