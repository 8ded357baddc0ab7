import { graphql } from './graphql';

export const ORGANISATION_INFORMATION_QUERY = graphql(`
  query organisationInformation($domainName: String!) {
    organisationInformation(domainName: $domainName) {
      id
      name {
        display
      }
    }
  }
`);

export const ORGANISATION_INFORMATION_BY_DOMAIN_QUERY = graphql(`
  query organisationInformationByDomain($domain: String!) {
    organisationInformationByDomain(domain: $domain) {
      allowedEmailDomains
      code
      id
      domain
      email {
        from
        to
      }
    }
  }
`);

export const USER_AUTHENTICATION_QUERY = graphql(`
  query userAuthentication {
    userAuthentication {
      isAuthenticated
    }
  }
`);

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

export const MERCHANT_ANALYTICS_DATA_QUERY = graphql(`
  query merchantAnalytics {
    merchantAnalytics {
      data
    }
  }
`);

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
