import { graphql } from '#/graphql/graphql';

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
