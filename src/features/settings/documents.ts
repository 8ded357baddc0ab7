import { graphql } from '#/graphql/graphql';

/** Whom the user works for. The cache keeps each role where the gates look for it. */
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
