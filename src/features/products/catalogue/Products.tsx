/*
 * Lists the merchant's payment products on a tab, sorted into cards. Widgets come from the query
 * or, failing that, from fallback data for the role; products and the payment handle are drawn
 * from them and spread over productCards. A press on a product goes to useProductStart, while one
 * on the handle passes startIfAllowed and then sets a step held in this component. The sheets for
 * both are mounted beside the page, not inside its scroll view.
 */
import { useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useUserRole } from '#/core/gates/useUserRole';
import { useStorageBoolean } from '#/core/store/storageHooks';
import { useActivation } from '#/features/activation/record/useActivation';
import { removePaymentHandleSlugPrefix } from '#/features/products/handle/paymentHandle';
import {
  PaymentHandleSheets,
  type PaymentHandleStep,
} from '#/features/products/handle/sharing/PaymentHandleSheets';
import { usePaymentHandleAccess } from '#/features/products/handle/usePaymentHandleAccess';
import { PAYMENTS_WIDGETS_QUERY } from '#/graphql/widgetDocuments';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { HelpWidget } from '#/shared/components/buttons/HelpWidget';
import { useHelpScroll } from '#/shared/components/buttons/useHelpScroll';
import { Header } from '#/shared/components/headers/Header';
import { PageScrollView } from '#/shared/components/pages/PageScrollView';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { CardShimmer } from '#/shared/components/placeholders/CardShimmer';
import type { Widget } from '#/shared/homeWidgets/HomeWidgetProps';
import { widgetFallbackData } from '#/shared/homeWidgets/widgetFallbackData';
import { testId } from '#/shared/theme/testIds';
import { ProductSheets } from './ProductSheets';
import { ProductsCard } from './ProductsCard';
import { type ProductEntry, productCards } from './productCards';
import { findProducts, useSupportedProducts } from './supportedProducts';
import { useProductStart } from './useProductStart';

/**
 * Taken off the window's width once per side: a width of 390 gives a shimmer of 358.
 */
const SIDE_MARGIN = 16;

/**
 * The first widget of this type counts; without one the result is undefined.
 */
function findPaymentHandle(widgets: readonly Widget[]) {
  return widgets.find((widget) => widget.__typename === 'PaymentHandleWidget')?.paymentHandle;
}

/** All ways to be paid that the merchant has, by where the customer is. */
export function Products() {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  const { onScroll, buttonExpanded } = useHelpScroll();
  const { role, merchantActivationStatus } = useUserRole();
  const { activationData } = useActivation();
  // Cached widgets show at once while the server is asked again, so data and a fresh error can be
  // present together.
  const { data, error } = useQuery(PAYMENTS_WIDGETS_QUERY, { fetchPolicy: 'cache-and-network' });
  // Widgets in the answer are used as they are, even an empty list. An answer without them, or an
  // error without data, gives the fallback. With neither, the result stays undefined and the
  // shimmer shows. Since data is tried first, a failed refetch doesn't displace what was cached.
  const widgets =
    data?.paymentsWidgets?.widgets ??
    (data || error
      ? widgetFallbackData(role, merchantActivationStatus, activationData)
      : undefined);
  const products = useSupportedProducts(findProducts(widgets ?? []));
  // Without access the handle stays undefined even if a widget carries one, which keeps it out of
  // the cards.
  const handle = usePaymentHandleAccess(activationData)
    ? findPaymentHandle(widgets ?? [])
    : undefined;
  const [isIntroduced] = useStorageBoolean('PAYMENT_HANDLE_ONBOARDING_INITITATED', false);
  // No step is set until the handle is pressed; after that the sheets change it through onStep.
  const [handleStep, setHandleStep] = useState<PaymentHandleStep>();
  const { startProduct, startIfAllowed, sheets } = useProductStart(
    AppScreenNames.PRODUCTS,
    activationData,
  );

  // The handle is put first, so it leads the card that takes it. It is an entry with a bare type
  // and no title, which is why handlePress treats it apart.
  const entries: ProductEntry[] = handle ? [{ type: 'PAYMENT_HANDLE' }, ...products] : products;
  // Cards follow the order of productCards, and products within a card that of entries. A type
  // that no card names isn't shown at all.
  const cards = productCards.map(({ types, ...card }) => ({
    ...card,
    products: entries.filter(({ type }) => types.includes(type)),
  }));

  const handlePress = (product: ProductEntry) => {
    AnalyticsTracker.track({
      objectName: 'Product',
      actionName: 'Clicked',
      screen: AppScreenNames.PRODUCTS,
      properties: { productClicked: product.type },
    });
    // Returning here leaves the handle as the one entry that gets further.
    if (product.type !== 'PAYMENT_HANDLE') return startProduct(product);
    // The step is set in a callback, so startIfAllowed has the say on whether a sheet opens. The
    // stored flag picks the first one: "introduction" while it is false, "share" afterwards.
    startIfAllowed(product.type, () => setHandleStep(isIntroduced ? 'share' : 'introduction'));
  };

  // The shimmer depends on widgets being undefined, so an empty list gives a blank page and no
  // endless loader. Cards without products are skipped, and a missing billing label reaches the
  // sheets as an empty string.
  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header title={t('products.headerTitle')} />
      <View flex={1} backgroundColor="background.400">
        {widgets ? (
          <PageScrollView onScroll={onScroll} contentContainerStyle={styles.page}>
            {cards.map(
              ({ id, title, picture, products }) =>
                products.length > 0 && (
                  <ProductsCard
                    key={id}
                    title={t(title)}
                    picture={picture}
                    products={products}
                    onProductClick={handlePress}
                    testID={testId(id)}
                  />
                ),
            )}
          </PageScrollView>
        ) : (
          <View padding={2}>
            <CardShimmer
              width={width - 2 * SIDE_MARGIN}
              height={height}
              testID={testId('products-loader')}
            />
          </View>
        )}
      </View>
      <HelpWidget expand={buttonExpanded} screen={AppScreenNames.PRODUCTS} />
      <ProductSheets {...sheets} />
      <PaymentHandleSheets
        step={handleStep}
        onStep={setHandleStep}
        screenName={AppScreenNames.PRODUCTS}
        paymentHandleSlug={removePaymentHandleSlugPrefix(handle?.paymentHandleSlug)}
        businessLabel={activationData?.business?.billingLabel?.value ?? ''}
      />
    </SafeAreaView>
  );
}

/**
 * The side padding equals SIDE_MARGIN, so the shimmer is as wide as the cards that replace it;
 * keep the two in step.
 */
const styles = StyleSheet.create({ page: { gap: 16, padding: 16, paddingBottom: 60 } });
