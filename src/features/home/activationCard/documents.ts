import { graphql } from '#/graphql/graphql';

export const ONBOARDING_WIDGET_USER_QUERY = graphql(`
  query userById($id: ID!) {
    userById(id: $id) {
      id
      signupCampaign
    }
  }
`);

/** Other features ask for other parts of the same record. */
export const MERCHANT_CONFIG_QUERY = graphql(`
  query merchantConfig($namespace: String!) {
    merchantConfig(namespace: $namespace) {
      __typename
      ... on MerchantOnboardingConfig {
        success
        configData {
          upiTerminalProcurementStatus
        }
      }
      ... on MerchantConfigFailure {
        success
      }
    }
  }
`);
