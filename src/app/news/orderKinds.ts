import { topUp } from '#/features/funds/topUp';
import { capture, refund } from '#/features/paymentDetails/orders/moneyOrders';
import { newLink } from '#/features/paymentLinks/create/newLink';
import { newAddress } from '#/features/products/handle/editor/newAddress';
import { newQrCode } from '#/features/products/qrCodes/newQrCode';
import type { OrderKind } from '#/shared/orders/OrderKind';

/** All that can be ordered, by the names under which the device keeps open orders. */
export const orderKinds = Object.fromEntries(
  [capture, refund, newLink, topUp, newAddress, newQrCode].map((kind) => [
    kind.name,
    kind as OrderKind<unknown>,
  ]),
);
