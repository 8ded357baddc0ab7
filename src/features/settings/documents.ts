import { graphql } from '#/graphql/graphql';

/**
 * The user's merchants and roles. The answer also updates the cached roles that feature gates read.
 */
export const USER_MERCHANTS_QUERY = graphql(`
  query userById($id: ID!) {
    userById(id: $id) {
      id
      email
      isTwoFactorEnabled
      isTwoFactorEnforced
      isAccountLocked
      roles {
        payments
        merchant {
          id
          activation {
            status
          }
        }
      }
      merchants {
        id
        name {
          registered
          display
          billing
        }
        logo
      }
    }
  }
`);
