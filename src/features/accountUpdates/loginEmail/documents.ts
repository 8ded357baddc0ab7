import { graphql } from '#/graphql/graphql';

/** The new address counts once the link that goes there has been opened. */
export const MERCHANT_EMAIL_UPDATE_MUTATION = graphql(`
  mutation merchantEmailUpdate($updatedEmail: EmailAddress!, $shouldUpdateContactEmail: Boolean!) {
    merchantEmailUpdate(
      updatedEmail: $updatedEmail
      shouldUpdateContactEmail: $shouldUpdateContactEmail
    ) {
      __typename
      ... on MerchantEmailUpdateSuccessResponse {
        isExistingUser
        isTeamMember
        isOwner
        code
        success
        message
      }
      ... on MerchantEmailUpdateFailureResponse {
        code
        success
        message
      }
    }
  }
`);
