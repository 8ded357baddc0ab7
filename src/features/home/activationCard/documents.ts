import { graphql } from '#/graphql/graphql';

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
