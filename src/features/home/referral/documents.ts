import { graphql } from '#/graphql/graphql';

/** Whether the merchant may win others for the company, and what it gets for that. */
export const MERCHANT_REFERRAL_QUERY = graphql(`
  query merchantReferral {
    merchantReferral {
      __typename
      ... on MerchantReferralSuccessResponse {
        canRefer
        referralLink
        referralAmount {
          value
          currency {
            code
          }
        }
        maxAllowedReferrals
      }
      ... on MerchantReferralFailureResponse {
        code
        message
      }
    }
  }
`);
