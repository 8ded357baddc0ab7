import { graphql } from '#/graphql/graphql';

/** How the merchant's customers reach them. */
export const MERCHANT_SUPPORT_DETAILS = graphql(`
  query MerchantSupportDetails {
    merchantSupportDetails {
      __typename
      ... on MerchantSupportDetailsSuccessResponse {
        code
        details {
          email
          phone {
            countryCode
            number
          }
          websiteUrl
        }
        message
        success
      }
      ... on MerchantSupportDetailsFailureResponse {
        code
        message
        success
      }
    }
  }
`);
