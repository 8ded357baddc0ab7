import type { PaymentsProduct } from './supportedProducts';

const TILES_IN_A_ROW = 3;

/** Which products the card on Home shows, and how. */
export function arrangeProducts(products: readonly PaymentsProduct[], hasProductsTab: boolean) {
  const newProduct = products.find(({ isNewLaunch }) => isNewLaunch);
  const others = products.filter(({ type }) => type !== newProduct?.type);
  const isTooLong = others.length > TILES_IN_A_ROW;
  return {
    newProduct,
    /** The last tile then leads to all products. */
    isCut: isTooLong && hasProductsTab,
    shownProducts: isTooLong && hasProductsTab ? others.slice(0, TILES_IN_A_ROW - 1) : others,
    areTiles: products.length >= TILES_IN_A_ROW && (!isTooLong || hasProductsTab),
  };
}
