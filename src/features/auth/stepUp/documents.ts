/*
 * Queries that tell which second factors an account has, and so which way its set-up takes.
 */
import { graphql } from '#/graphql/graphql';

export const TWO_FACTOR_AUTH_USER_QUERY = graphql(`
  query userById($id: ID!) {
    userById(id: $id) {
      id
      email
      phone {
        number
        __typename
        countryCode
      }
      isTwoFactorEnabled
      isTwoFactorEnforced
      isAccountVerified
      isEmailVerified
      isContactNumberVerified
      isSignUpViaEmail
    }
  }
`);

/**
 * Only the success type has `isPasswordEnabled`, so callers look for that field to tell an answer
 * from an error.
 */
export const IS_TWO_FACTOR_PASSWORD_ENABLED = graphql(`
  query twoFactorPasswordEnabled {
    twoFactorPasswordEnabled {
      ... on TwoFactorPasswordEnabledSuccessResponse {
        code
        success
        message
        isPasswordEnabled
      }
      ... on TwoFactorPasswordEnabledErrorResponse {
        code
        success
        message
      }
    }
  }
`);
