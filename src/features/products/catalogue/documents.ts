import { graphql } from '#/graphql/graphql';

/** Tells the server what the merchant has been shown of a product. */
export const UPDATE_USER_PAYMENT_PRODUCT_FTUX = graphql(`
  mutation paymentsProductFtuxUpdate(
    $product: String!
    $isNewLaunch: Boolean
    $isFtuxComplete: Boolean!
  ) {
    paymentsProductFtuxUpdate(
      product: $product
      isNewLaunch: $isNewLaunch
      isFtuxComplete: $isFtuxComplete
    ) {
      code
      success
      message
    }
  }
`);

/** Counts a view of the newly launched product on Home. */
export const NEW_LAUNCH_PRODUCT_VIEW_UPDATE = graphql(`
  mutation paymentsNewLaunchProductViewUpdate {
    paymentsNewLaunchProductViewUpdate {
      code
      success
      message
    }
  }
`);
