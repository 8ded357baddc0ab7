/*
 * Holds the query that reads a merchant's onboarding record and the mutation that writes parts of
 * it back.
 */
import { graphql } from '#/graphql/graphql';

/**
 * The answer is one of several types, so getDueOffers needs `__typename` to know whether there is
 * any `configData` to read.
 */
export const MERCHANT_CONFIG_QUERY = graphql(`
  query merchantConfig($namespace: String!) {
    merchantConfig(namespace: $namespace) {
      __typename
      ... on MerchantOnboardingConfig {
        configType
        success
        configData {
          couponPopupCount
          referralSuccessPopupCount
          refereeNames
          referredCount
          referralAmount
          isSignedUpReferee
          isMtuCouponCongratulatoryPopupEnabled
          isMtuCouponAvailable
        }
      }
      ... on MerchantConfigFailure {
        success
      }
    }
  }
`);

/**
 * Callers send just the fields they change, beside the namespace.
 */
export const UPDATE_MERCHANT_CONFIG_MUTATION = graphql(`
  mutation updateMerchantConfiguration(
    $onboardingConfiguration: MerchantOnboardingConfigurationInput
  ) {
    merchantConfigurationUpdate(onboardingConfiguration: $onboardingConfiguration) {
      code
      success
      message
    }
  }
`);
