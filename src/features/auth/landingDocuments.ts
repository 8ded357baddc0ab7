/*
 * Holds the queries that sign a user in by Google or ask for a code by phone. The fragment gathers
 * the user's roles and merchants, and the Google mutation spreads it into its successful answer.
 */
import { graphql } from '#/graphql/graphql';

// The first page of the login needs these at the start. What its later pages send loads with them.

/** Who has signed in, with their roles at each merchant. */
export const UserWithMerchants = graphql(`
  fragment UserWithMerchants on AuthUser {
    user {
      id
      name
      phone {
        number
      }
      isTwoFactorEnabled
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
        activation {
          status
        }
        role
      }
    }
  }
`);

/**
 * The fragment must also stand in the list at the end, or the document would lack its definition.
 * GraphQL merges the two selections of merchants, so isTwoFactorEnabled joins the fields from the
 * fragment. The __typename tells an unregistered account from other refusals.
 */
export const LOGIN_OAUTH_MUTATION = graphql(
  `
  mutation loginOAuth(
    $email: EmailAddress!
    $idToken: String!
    $provider: OAuthProviderEnum!
    $platform: ClientPlatformEnum!
  ) {
    loginOAuth(email: $email, idToken: $idToken, provider: $provider, platform: $platform) {
      __typename
      ... on AuthUser {
        code
        message
        success
        source
        ...UserWithMerchants
        user {
          merchants {
            isTwoFactorEnabled
          }
        }
      }
      ... on AuthUnauthenticated {
        message
      }
      ... on AuthUnregistered {
        message
      }
    }
  }
`,
  [UserWithMerchants],
);

/**
 * Only a success brings a token, and only an error an errorCode; the other fields come with both.
 */
export const LOGIN_OTP_MUTATION = graphql(`
  mutation loginOtp($phone: PhoneInput!) {
    loginOtp(phone: $phone) {
      ... on LoginOtpSuccess {
        code
        success
        message
        token
      }
      ... on LoginOtpError {
        code
        success
        message
        errorCode
      }
    }
  }
`);
