/*
 * Holds the GraphQL operations that begin, check and end a session, for the modules beside it to
 * send. The organisation lookups name the company, the two push token mutations start and stop a
 * device's alerts, and the logout closes the session at the server.
 */
import { graphql } from '#/graphql/graphql';

export const ORGANISATION_INFORMATION_QUERY = graphql(`
  query organisationInformation($domainName: String!) {
    organisationInformation(domainName: $domainName) {
      id
      name {
        display
      }
    }
  }
`);

export const ORGANISATION_INFORMATION_BY_DOMAIN_QUERY = graphql(`
  query organisationInformationByDomain($domain: String!) {
    organisationInformationByDomain(domain: $domain) {
      allowedEmailDomains
      code
      id
      domain
      email {
        from
        to
      }
    }
  }
`);

/**
 * `tokenIdentifier` is the device's id, while `fcmToken` is what the push service issued.
 * registerPushToken sends both.
 */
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

/**
 * Needs no FCM token: the device's id and the product type tell which registration ends.
 */
export const DEREGISTER_FCM_TOKEN = graphql(`
  mutation DeregisterFCMToken($tokenIdentifier: String!, $productType: ProductTypeEnum!) {
    deregisterFCMToken(tokenIdentifier: $tokenIdentifier, productType: $productType) {
      code
      message
      success
    }
  }
`);

/**
 * Has no variables, because the headers and cookies sent with it decide which session is closed.
 */
export const USER_LOGOUT_MUTATION = graphql(`
  mutation userLogout {
    userLogout {
      isLoggedOut
    }
  }
`);

export const USER_DEVICE_ANALYTICS_UPDATE_MUTATION = graphql(`
  mutation userDeviceAnalyticsUpdate($analyticsData: DeviceAnalyticsDataInput!) {
    userDeviceAnalyticsUpdate(analyticsData: $analyticsData) {
      code
      success
      message
    }
  }
`);
