/*
 * Asks whether the session is signed in, who its user is, and for analytics.
 */
import { graphql } from './graphql';

export const USER_AUTHENTICATION_QUERY = graphql(`
  query userAuthentication {
    userAuthentication {
      isAuthenticated
    }
  }
`);

/**
 * The optional $merchantId goes to roles alone; the user is chosen by $id, whichever merchant is
 * given.
 */
export const USER_DETAILS_QUERY = graphql(`
  query userById($id: ID!, $merchantId: ID) {
    userById(id: $id) {
      id
      email
      isAccountLocked
      isAccountVerified
      roles(merchantId: $merchantId) {
        payments
        merchant {
          id
          activation {
            status
          }
        }
      }
    }
  }
`);

export const MERCHANT_ANALYTICS_DATA_QUERY = graphql(`
  query merchantAnalytics {
    merchantAnalytics {
      data
    }
  }
`);
