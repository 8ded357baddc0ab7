/*
 * Holds the GraphQL operations for finding out whether a merchant has access to API keys, for
 * creating a key and for registering a website.
 */
import { graphql } from '#/graphql/graphql';

/**
 * useGatewayParams reads this from the cache, which yields null when a selected field is missing;
 * a field added here must therefore be fetched before that read finds anything.
 */
export const MERCHANT_GET_HAS_API_KEY_ACCESS_QUERY = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      hasApiKeyAccess
      business {
        websites {
          value
        }
      }
    }
  }
`);

export const MERCHANT_GENERATE_API_KEY_MUTATION = graphql(`
  mutation merchantApiKeysCreate {
    merchantApiKeysCreate {
      __typename
      ... on MerchantApiKeysCreateSuccess {
        code
        success
        message
        id
        secret
        createdAt
        updatedAt
        expiredAt
      }
      ... on MerchantApiKeysCreateFailure {
        code
        success
        message
      }
    }
  }
`);

/**
 * The answer carries no website, so the cached list of websites doesn't change by it alone.
 */
export const MERCHANT_VERIFY_WEBSITE_MUTATION = graphql(`
  mutation merchantBusinessWebsiteDetailsUpdate($businessWebsite: MerchantBusinessWebsiteInput!) {
    merchantBusinessWebsiteDetailsUpdate(businessWebsite: $businessWebsite) {
      code
      success
      message
    }
  }
`);
