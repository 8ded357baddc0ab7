/*
 * Holds the GraphQL operations for reading a merchant's GSTIN and for sending a new one with its
 * certificate. useGstinUpdate runs the query against the cache alone.
 */
import { graphql } from '#/graphql/graphql';

/**
 * The id lets Apollo's cache tie the answer to the same Merchant record that updateGstinInCache
 * modifies.
 */
export const MERCHANT_GSTIN_QUERY = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      business {
        type {
          value
        }
        gstin {
          value
        }
      }
    }
  }
`);

/**
 * __typename tells the four answers apart. The failure has no gstinUpdate, so the type must be
 * checked before that is read.
 */
export const MERCHANT_GSTIN_UPDATE_MUTATION = graphql(`
  mutation merchantGstinUpdate($gstin: String!, $gstinCertificate: Upload!) {
    merchantGstinUpdate(gstin: $gstin, gstinCertificate: $gstinCertificate) {
      __typename
      ... on MerchantGstinUpdateInSyncFlowResponse {
        code
        success
        message
        gstinUpdate {
          isSyncFlow
          isWorkFlowCreated
          gstin
        }
      }
      ... on MerchantGstinUpdateInSyncWorkFlowCreatedResponse {
        code
        success
        message
        gstinUpdate {
          isSyncFlow
          isWorkFlowCreated
          gstin
        }
      }
      ... on MerchantGstinUpdateAsyncFlowSuccessResponse {
        code
        success
        message
        gstinUpdate {
          isSyncFlow
          isWorkFlowCreated
          gstin
        }
      }
      ... on MerchantGstinUpdateFailureResponse {
        code
        success
        message
      }
    }
  }
`);
