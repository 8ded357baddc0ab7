/*
 * Goes through one answer's cards and reports the types that the renderer map has no key for, then
 * does the same for unknown products found in those cards. Both reach the error reporter, and
 * products are tracked in analytics as well.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { findProducts, isKnownProduct } from '#/features/products/catalogue/supportedProducts';
import type { Widget } from '#/shared/homeWidgets/HomeWidgetProps';
import { widgetRendererMap } from './widgetRendererMap';

function report(message: string, origin: string) {
  captureError(message, { rank: ErrorRank.P1, tags: { module: 'Widgets/utils', origin } });
}

/** Tells the company which cards and products its server sends to this app in vain. */
export function reportUnknown(widgets: readonly Widget[]) {
  for (const { __typename, type } of widgets) {
    // A type mapped to null counts as supported here, because only the key is looked for.
    if (type && type in widgetRendererMap) continue;
    // A card without a type is named by its GraphQL type instead.
    report(`Provided widget type ${type ?? __typename} is not supported`, 'WidgetRenderer');
  }
  for (const product of findProducts(widgets)) {
    if (isKnownProduct(product)) continue;
    const message = `Provided product type ${product.type} is not supported`;
    const action = 'filterUnsupportedPaymentProducts';
    AnalyticsTracker.track({
      objectName: 'Payments Product',
      actionName: 'Action Failed',
      screen: AppScreenNames.HOME,
      properties: { action, message },
    });
    report(message, action);
  }
}
