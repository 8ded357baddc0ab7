/*
 * Holds what the activation form sends and looks up: the mutation that saves its sections, and the
 * query that finds a city and state by pincode.
 */
import { MerchantFragment } from './activationDocuments';
import { graphql } from './graphql';

/**
 * No variable is required, so a caller can send one section by itself. A variable left out counts
 * as not given, while null is sent as null.
 */
export const MERCHANT_ACTIVATION_MUTATION = graphql(
  `
  mutation merchantActivationDetailsUpdate(
    $contactPerson: MerchantContactPersonInput
    $business: MerchantBusinessInput
    $bank: MerchantBankInput
    $stakeholder: MerchantStakeholderInput
    $document: MerchantDocumentInput
    $activationDataSubmitted: Boolean
    $activationFormMilestone: MerchantActivationMilestoneEnum
    $consent: MerchantConsentInput
  ) {
    merchantActivationDetailsUpdate(
      contactPerson: $contactPerson
      business: $business
      bank: $bank
      stakeholder: $stakeholder
      document: $document
      activationDataSubmitted: $activationDataSubmitted
      activationFormMilestone: $activationFormMilestone
      consent: $consent
    ) {
      code
      success
      message
      merchant {
        ...MerchantFragment
      }
    }
  }
`,
  [MerchantFragment],
);

/**
 * Only the success type has the city and state, so check __typename before reading them.
 */
export const ADDRESS_BY_PINCODE_QUERY = graphql(`
  query addressByPincode($pincode: String!) {
    addressByPincode(pincode: $pincode) {
      ... on AddressByPincodeSuccessResponse {
        __typename
        code
        success
        message
        state
        city
        stateCode
      }
      ... on AddressByPincodeFailureResponse {
        __typename
        code
        success
        message
      }
    }
  }
`);
