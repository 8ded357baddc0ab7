import { graphql } from '#/graphql/graphql';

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
