import { useSyncExternalStore } from 'react';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import type { Widget } from '#/shared/homeWidgets/HomeWidgetProps';

const SWITCHES = {
  payment_pages: RemoteConfigKeys.FEATURE_ENABLE_PAYMENT_PAGES,
  qr_code: RemoteConfigKeys.FEATURE_ENABLE_QR_CODE,
  payment_button: RemoteConfigKeys.FEATURE_ENABLE_PAYMENT_BUTTON,
  subscriptions: RemoteConfigKeys.FEATURE_ENABLE_SUBSCRIPTIONS,
};
type SwitchedProductType = keyof typeof SWITCHES;

/** A way to accept payments that the app can start. */
export type PaymentsProductType = 'payment_link' | 'payment_gateway' | SwitchedProductType;

type ServerProduct = Extract<Widget, { __typename: 'AcceptPaymentsWidget' }>['products'][number];
export type PaymentsProduct = ServerProduct & { type: PaymentsProductType };

/** The server may also name a product that this app leaves out. */
const KNOWN_TYPES = ['payment_link', 'payment_gateway', 'tap_and_pay', ...Object.keys(SWITCHES)];

export const isKnownProduct = ({ type }: ServerProduct) => KNOWN_TYPES.includes(type);

function getSupportedPaymentProducts(): PaymentsProductType[] {
  const switchedProducts = Object.keys(SWITCHES) as SwitchedProductType[];
  return [
    'payment_link',
    'payment_gateway',
    ...switchedProducts.filter((type) => RemoteConfig.getValue(SWITCHES[type])),
  ];
}

/** The products of the home screen's cards; a card that the server couldn't build has none. */
export function findProducts(widgets: readonly Widget[]) {
  return widgets.flatMap((widget) => ('products' in widget ? widget.products : []));
}

/** The products that the app can start, in the server's order. Switches may come after the screen. */
export function useSupportedProducts(products: readonly ServerProduct[]) {
  const supportedTypes = useSyncExternalStore(RemoteConfig.subscribe, () =>
    getSupportedPaymentProducts().join(),
  ).split(',');
  return products.filter((product): product is PaymentsProduct =>
    supportedTypes.includes(product.type),
  );
}
