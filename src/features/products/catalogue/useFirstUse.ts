import { useApolloClient } from '@apollo/client/react';
import { FTUXProductEnum } from '#/core/remoteConfig/ftuxProductConfig';
import { PAYMENTS_WIDGETS_QUERY } from '#/graphql/widgetDocuments';
import { sendRequest } from '#/shared/requests/sendRequest';
import { changeWidgets } from './changeWidgets';
import { UPDATE_USER_PAYMENT_PRODUCT_FTUX } from './documents';
import { findProducts } from './supportedProducts';

/** Products that are introduced before they first open. */
export type IntroducedProductType = keyof typeof FTUXProductEnum;

export function isIntroduced(type: string): type is IntroducedProductType {
  return type in FTUXProductEnum;
}

/** Whether a product is new to the merchant, as the server's answer about Home says. */
export function useFirstUse() {
  const client = useApolloClient();

  const readProducts = () => {
    const answer = client.readQuery({ query: PAYMENTS_WIDGETS_QUERY });
    return answer?.paymentsWidgets && findProducts(answer.paymentsWidgets.widgets);
  };
  const findProduct = (type: string) =>
    readProducts()?.findLast((product) => product.type === type);

  /** Without that answer no product counts as new. */
  const isFirstUse = (type: string) =>
    Boolean(readProducts()) && !findProduct(type)?.isFtuxComplete;

  const completeFirstUse = (type: string) => {
    const isNewLaunch = findProduct(type)?.isNewLaunch ? false : undefined;
    changeWidgets(client.cache, (widget) =>
      'products' in widget
        ? {
            ...widget,
            products: widget.products.map((product) =>
              product.type === type ? { ...product, isFtuxComplete: true } : product,
            ),
          }
        : widget,
    );
    // If this fails, the introduction is shown once more another time.
    const variables = { product: type, isFtuxComplete: true, isNewLaunch };
    sendRequest(client, UPDATE_USER_PAYMENT_PRODUCT_FTUX, variables);
  };

  return { isFirstUse, completeFirstUse };
}
