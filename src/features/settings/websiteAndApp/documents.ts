import { graphql } from '#/graphql/graphql';

/** Where the merchant takes payments. */
export const MERCHANT_WEBSITE_AND_APP_DETAILS_QUERY = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      business {
        paymentAcceptanceChannels {
          websites {
            urls {
              value
            }
          }
          android {
            urls {
              value
            }
          }
          ios {
            urls {
              value
            }
          }
        }
      }
    }
  }
`);
