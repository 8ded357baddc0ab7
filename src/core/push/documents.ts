/*
 * Declares the mutations that register an FCM token and deregister it. Registering passes the
 * token itself along with its identifier and platform, while deregistering needs only the
 * identifier and the product type.
 */
import { graphql } from '#/graphql/graphql';

export const REGISTER_FCM_TOKEN = graphql(`
  mutation RegisterFCMToken(
    $platform: PlatformEnum!
    $tokenIdentifier: String!
    $fcmToken: String!
    $productType: ProductTypeEnum!
  ) {
    registerFCMToken(
      platform: $platform
      tokenIdentifier: $tokenIdentifier
      fcmToken: $fcmToken
      productType: $productType
    ) {
      code
      message
      success
    }
  }
`);

export const DEREGISTER_FCM_TOKEN = graphql(`
  mutation DeregisterFCMToken($tokenIdentifier: String!, $productType: ProductTypeEnum!) {
    deregisterFCMToken(tokenIdentifier: $tokenIdentifier, productType: $productType) {
      code
      message
      success
    }
  }
`);
