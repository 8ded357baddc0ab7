/*
 * The GraphQL queries of the onboarding: the choices offered for a business, the bank's refusal,
 * and the counts of verification attempts. They only describe what to fetch; variables come from
 * the caller.
 */
import { graphql } from '#/graphql/graphql';

export const BUSINESS_TYPES_QUERY = graphql(`
  query merchantBusinessTypes {
    merchantBusinessTypes {
      registered {
        label
        value
        status
      }
      unregistered {
        label
        value
        status
      }
    }
  }
`);

/**
 * Three levels deep: parent category, category, subcategory. Each subcategory carries two
 * activation flows, one of them for businesses that aren't registered.
 */
export const BUSINESS_CATEGORIES_QUERY = graphql(`
  query merchantBusinessParentCategories {
    merchantBusinessParentCategories {
      parentCategoryName
      parentCategoryValue
      categories {
        categoryName
        categoryValue
        subCategories {
          name
          value
          activationFlow
          nonRegisteredActivationFlow
        }
      }
    }
  }
`);

/** Why the bank has refused the merchant's account, which the record of the forms doesn't say. */
export const BANK_REFUSAL_QUERY = graphql(`
  query merchantBankRefusal($id: ID!) {
    merchantById(id: $id) {
      id
      bank {
        verificationErrorCode
      }
    }
  }
`);

/**
 * The answer is one of two types, told apart by __typename. Only MerchantOnboardingConfig carries
 * configData, so check the type before reading the attempt counts.
 */
export const MERCHANT_CONFIG_QUERY = graphql(`
  query merchantConfig($namespace: String!) {
    merchantConfig(namespace: $namespace) {
      __typename
      ... on MerchantOnboardingConfig {
        success
        configData {
          promoterPanVerificationAttemptCount
          companyPanVerificationAttemptCount
          bankAccountVerificationAttemptCount
        }
      }
      ... on MerchantConfigFailure {
        success
      }
    }
  }
`);
