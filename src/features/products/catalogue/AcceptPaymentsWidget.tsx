/*
 * Shows the payment products on Home, with a newly launched one set apart above the rest. The
 * widget's data becomes a list of supported products, and arrangeProducts picks the new one, the
 * layout and whether the list is cut. A press on a product is tracked and then handed to
 * useProductStart, whose sheets are drawn inside the same card. Tiles and Rows are the two
 * layouts, and both just report presses back.
 */
import { useNavigationState } from '@react-navigation/native';
import { Fragment, useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useAppShortcut } from '#/features/shortcuts/useAppShortcut';
import { useTranslation } from '#/i18n/i18n';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { Divider } from '#/quarl/old/Divider';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { HomeCard } from '#/shared/homeWidgets/HomeCard';
import type { HomeWidgetProps } from '#/shared/homeWidgets/HomeWidgetProps';
import { testId } from '#/shared/theme/testIds';
import { AcceptPaymentsNewProductItem } from './AcceptPaymentsNewProductItem';
import { AcceptPaymentsProductItem } from './AcceptPaymentsProductItem';
import { AcceptPaymentsProductListItem } from './AcceptPaymentsProductListItem';
import { arrangeProducts } from './arrangeProducts';
import { ProductSheets } from './ProductSheets';
import { productIcons } from './productLooks';
import {
  findProducts,
  type PaymentsProduct,
  type PaymentsProductType,
  useSupportedProducts,
} from './supportedProducts';
import { useProductStart } from './useProductStart';

/**
 * Fixes the object and the screen, so events of this widget differ only in action and properties.
 */
function track(actionName: string, properties: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName: 'Accept Payments',
    actionName,
    screen: AppScreenNames.HOME,
    properties,
  });
}

/** On Home: the ways to be paid. */
export function AcceptPaymentsWidget({
  widgetData,
  widgetPosition,
  activationData,
}: HomeWidgetProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // Asks the navigator around this screen which routes it has: this tells whether a Products tab
  // exists, not whether it is open.
  const hasProductsTab = useNavigationState(({ routeNames }) =>
    routeNames.includes(RouteNames.PRODUCTS),
  );
  const products = useSupportedProducts(findProducts([widgetData]));
  const { newProduct, shownProducts, areTiles, isCut } = arrangeProducts(products, hasProductsTab);
  const { startProduct, sheets } = useProductStart(AppScreenNames.HOME, activationData);

  // At most two types go into the event: payment_link, qr_code and payment_pages give
  // "payment_link, qr_code". As a string it also compares by value in the effect's dependencies,
  // where a fresh array would differ on each render.
  const shownTypes = shownProducts
    .map(({ type }) => type)
    .slice(0, 2)
    .join(', ');
  // An effect event sees the latest values without being a dependency, so the effect below can
  // list just those that make a new view.
  const trackView = useEffectEvent(() =>
    track('Displayed', {
      productsDisplayed: shownTypes,
      onboardingProductEnabled: Boolean(newProduct),
      onboardingProductDisplayed: newProduct?.type ?? '',
      widgetPosition,
    }),
  );
  useEffect(() => {
    // An empty string means no shown products, and then no view is sent. A change of the first two
    // types, the new product or the position sends another.
    if (shownTypes) trackView();
  }, [shownTypes, newProduct?.type, widgetPosition]);

  // Searches the supported products, not the shown ones, so a product that was cut from the card
  // still counts for its shortcut.
  const hasProduct = (wanted: PaymentsProductType) => products.some(({ type }) => type === wanted);
  useAppShortcut('createPaymentLink', hasProduct('payment_link'));
  useAppShortcut('createQrCode', hasProduct('qr_code'));

  const trackClick = (productClicked: string, onboardingProductClicked?: boolean | null) =>
    track('Clicked', { productClicked, onboardingProductClicked, widgetPosition });

  const handlePress = (product: PaymentsProduct) => {
    // Tracked first, so a press counts even if a sheet then stands in the way of the product.
    trackClick(product.type, product.isNewLaunch);
    startProduct(product);
  };

  const viewAll = () => {
    // A fixed label stands in for the product type, and false says that no new launch was pressed.
    trackClick('View All Products', false);
    navigate(RouteNames.PRODUCTS);
  };

  // Has to stay below the hooks: React needs the same hooks in the same order on each render, also
  // when there are no products.
  if (products.length === 0) return null;
  return (
    <HomeCard title={t('acceptPaymentsProducts.acceptPaymentsWidgetTitle')}>
      <View gap={2} margin={[2, 0, 0]}>
        {newProduct && (
          <AcceptPaymentsNewProductItem
            product={newProduct}
            onClick={() => handlePress(newProduct)}
          />
        )}
        {areTiles ? (
          <Tiles
            products={shownProducts}
            onClick={handlePress}
            onViewAll={isCut ? viewAll : undefined}
          />
        ) : (
          <Rows products={shownProducts} onClick={handlePress} />
        )}
      </View>
      <ProductSheets {...sheets} />
    </HomeCard>
  );
}

type ProductsProps = {
  products: readonly PaymentsProduct[];
  onClick: (product: PaymentsProduct) => void;
};

/**
 * The last tile appears only if onViewAll is given. It takes the next free index, so after three
 * products, numbered 0 to 2, its test id ends in 3.
 */
function Tiles({ products, onClick, onViewAll }: ProductsProps & { onViewAll?: () => void }) {
  const { t } = useTranslation();
  return (
    <View flexDirection="row">
      {products.map((product, index) => (
        <Fragment key={product.type}>
          {index > 0 && <Divider direction="vertical" />}
          <AcceptPaymentsProductItem
            title={product.title}
            icon={productIcons[product.type]}
            onClick={() => onClick(product)}
            testID={testId(`accept-payment-product-item-${index}`)}
          />
        </Fragment>
      ))}
      {onViewAll && (
        <>
          <Divider direction="vertical" />
          <AcceptPaymentsProductItem
            title={t('acceptPaymentsProducts.viewAllProducts')}
            icon={ChevronRight}
            showDarkBackground
            onClick={onViewAll}
            testID={testId(`accept-payment-product-item-${products.length}`)}
          />
        </>
      )}
    </View>
  );
}

/**
 * A divider goes before each row but the first, so a single product gets none. Rows are keyed by
 * type, so a list must not hold one type twice.
 */
function Rows({ products, onClick }: ProductsProps) {
  return products.map((product, index) => (
    <Fragment key={product.type}>
      {index > 0 && (
        <View margin={[0, 0, 0, 8]}>
          <Divider />
        </View>
      )}
      <AcceptPaymentsProductListItem
        product={product}
        onClick={() => onClick(product)}
        testID={testId(`accept-payments-product-list-item-${index}`)}
      />
    </Fragment>
  ));
}
