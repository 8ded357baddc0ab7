/*
 * Builds the GraphQL documents that read a merchant's activation: the whole record, its status
 * alone, its escalations, and facts about the user. Small fragments go into larger ones, and a
 * document has to list the fragments it spreads in its second argument, or their definitions are
 * not sent with it. The types in ActivationData.ts are derived from these documents, so a field
 * added or dropped here changes what the code that uses those types may read. The three merchant
 * queries share the operation name merchantById, so only the constants tell them apart.
 */
import { graphql } from './graphql';

/**
 * Sits on an interface, so one fragment serves every field type that implements it, whether its
 * value is text, a range or a set of files. The flag comes beside the comment so that a reader can
 * tell a current clarification from one that is not.
 */
const ClarificationReasons = graphql(`
  fragment ClarificationReasons on MerchantFieldInterface {
    clarificationReasons {
      comment
      isCurrentClarification
      __typename
    }
  }
`);

/**
 * Gives the documents of a merchant one shape, so the same code can read any of them. The reasons
 * are spread here as well, so a document that spreads DocumentFiles gets them without naming
 * ClarificationReasons again for its files.
 */
const DocumentFiles = graphql(
  `
  fragment DocumentFiles on MerchantDocumentField {
    values {
      id
      url
    }
    verificationStatus
    ...ClarificationReasons
  }
`,
  [ClarificationReasons],
);

/**
 * The one selection behind both the activation query and the form's mutation, so a field added
 * here is asked for by both, and what a save returns can stand in for what was loaded. Most
 * answers are a value with its reasons beside it, but some values are objects: a phone is read at
 * phone.value.number, an average order at value.min and value.max. The name businessPan occurs
 * twice: under business it is the value, under document its files. ClarificationReasons is listed
 * beside DocumentFiles, which brings it too; gql.tada adds a shared definition once.
 */
export const MerchantFragment = graphql(
  `
  fragment MerchantFragment on Merchant {
    id
    name {
      billing
      registered
      display
    }
    contactPerson {
      name {
        value
        ...ClarificationReasons
      }
      email {
        value
        ...ClarificationReasons
      }
      phone {
        value {
          number
        }
        ...ClarificationReasons
      }
    }
    logo
    isTwoFactorEnabled
    role
    isFundsOnHold
    createdAt
    activation {
      status
      paymentsActivatedAt
      documentsSubmittedAt
      isActivated
      flow {
        domestic
        international
      }
      progressPercent
      allowedStatus
      activationStatusChangeLogs
      isInternational
      isFormLocked
      canSubmitForm
      isFormSubmitted
      milestone
      dedupe {
        isMatch
        isUnderReview
      }
      isHardLimitReached
    }
    business {
      type {
        value
        ...ClarificationReasons
      }
      parentCategory {
        value
        ...ClarificationReasons
      }
      category {
        value
        ...ClarificationReasons
      }
      subCategory {
        value
        ...ClarificationReasons
      }
      model {
        value
        ...ClarificationReasons
      }
      websites {
        value
        ...ClarificationReasons
      }
      paymentAcceptanceChannels {
        websites {
          urls {
            value
          }
        }
        android {
          urls {
            value
          }
        }
        ios {
          urls {
            value
          }
        }
      }
      name {
        value
        suggestedValue
        ...ClarificationReasons
      }
      billingLabel {
        value
        ...ClarificationReasons
      }
      gstin {
        value
        ...ClarificationReasons
      }
      address {
        registered {
          line1 {
            value
            ...ClarificationReasons
          }
          line2 {
            value
            ...ClarificationReasons
          }
          city {
            value
            ...ClarificationReasons
          }
          zipCode {
            value
            ...ClarificationReasons
          }
          state {
            value
            ...ClarificationReasons
          }
          district {
            value
            ...ClarificationReasons
          }
          country {
            value
            ...ClarificationReasons
          }
        }
        operation {
          line1 {
            value
            ...ClarificationReasons
          }
          line2 {
            value
            ...ClarificationReasons
          }
          city {
            value
            ...ClarificationReasons
          }
          zipCode {
            value
            ...ClarificationReasons
          }
          state {
            value
            ...ClarificationReasons
          }
          district {
            value
            ...ClarificationReasons
          }
          country {
            value
            ...ClarificationReasons
          }
        }
      }
      companyCin {
        value
        ...ClarificationReasons
      }
      businessPan {
        value
        ...ClarificationReasons
      }
      shopEstablishment {
        isVerifiableZone
        number {
          value
          ...ClarificationReasons
        }
      }
      averageOrder {
        value {
          min
          max
        }
        verificationStatus
        ...ClarificationReasons
      }
    }
    stakeholder {
      name {
        value
        suggestedValue
        ...ClarificationReasons
      }
      pan {
        value
        ...ClarificationReasons
      }
      panVerificationStatus
      aadharEsignStatus
      isAadharLinked
      aadharPin
    }
    bank {
      accountName {
        ...ClarificationReasons
        value
      }
      accountNumber {
        ...ClarificationReasons
        value
      }
      ifsc {
        ...ClarificationReasons
        value
      }
      verificationStatus
      fuzzyScore
    }
    websiteTermsAndConditions {
      link
      deliverableType
      supportEmail
      shippingPeriod
      refundRequestPeriod
      refundProcessPeriod
      warrantyPeriod
    }
    document {
      aadharFront {
        ...DocumentFiles
      }
      aadharBack {
        ...DocumentFiles
      }
      passportFront {
        ...DocumentFiles
      }
      passportBack {
        ...DocumentFiles
      }
      driverLicenseFront {
        ...DocumentFiles
      }
      driverLicenseBack {
        ...DocumentFiles
      }
      voterIdFront {
        ...DocumentFiles
      }
      voterIdBack {
        ...DocumentFiles
      }
      cancelledCheque {
        ...DocumentFiles
      }
      bankVerificationLetter {
        ...DocumentFiles
      }
      bankStatement {
        ...DocumentFiles
      }
      businessRegistration {
        ...DocumentFiles
      }
      msmeCertificate {
        ...DocumentFiles
      }
      shopEstablishmentCertificate {
        ...DocumentFiles
      }
      gstCertificate {
        ...DocumentFiles
      }
      businessPan {
        ...DocumentFiles
      }
      personalPan {
        ...DocumentFiles
      }
      form12a {
        ...DocumentFiles
      }
      form80g {
        ...DocumentFiles
      }
      amfiCertificate {
        ...DocumentFiles
      }
      slaAmfiCertificate {
        ...DocumentFiles
      }
      nbfcRegistrationCertificate {
        ...DocumentFiles
      }
      slaNbfcRegistrationCertificate {
        ...DocumentFiles
      }
      irdaiRegistrationCertificate {
        ...DocumentFiles
      }
      slaIrdaiRegistrationCertificate {
        ...DocumentFiles
      }
      ffmcLicense {
        ...DocumentFiles
      }
      slaFfmcLicense {
        ...DocumentFiles
      }
      sebiRegistrationCertificate {
        ...DocumentFiles
      }
      slaSebiRegistrationCertificate {
        ...DocumentFiles
      }
      iataCertificate {
        ...DocumentFiles
      }
      slaIataCertificate {
        ...DocumentFiles
      }
      affiliationCertificate {
        ...DocumentFiles
      }
    }
    hasApiKeyAccess
    domesticLimit
    internationalLimit
    __typename
  }
`,
  [ClarificationReasons, DocumentFiles],
);

/**
 * ActivationData is the type of this answer's merchantById, and it keeps null where the schema
 * allows it, so readers have to handle a merchant that is not found. Fragments are not masked, so
 * the fields are read directly, as in merchantById.business, without unwrapping MerchantFragment
 * first.
 */
export const MERCHANT_ACTIVATION_QUERY = graphql(
  `
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      ...MerchantFragment
    }
  }
`,
  [MerchantFragment],
);

/**
 * A light form of the query above for when only the progress matters, as it leaves out the form's
 * values and files. The id is asked for although the caller already has it, so that a cache which
 * keys records by id can tie the answer to the merchant.
 */
export const MERCHANT_ACTIVATION_STATUS_QUERY = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      activation {
        status
        isActivated
      }
    }
  }
`);

/**
 * The escalations have two possible types, and __typename tells which one came, so TypeScript can
 * narrow on it. Only the breached one has the amount, the action and the current and next limits.
 * The transactionLimit is asked for in both branches because a selection inside an inline fragment
 * counts for that type alone; a change to one has to be made in the other if both are to stay
 * alike. MerchantEscalations takes null off the merchant and its activation, but not off the
 * escalations themselves.
 */
export const MERCHANT_ACTIVATION_ESCALATION_QUERY = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      activation {
        merchantEscalations {
          __typename
          ... on MerchantActivationEscalationsBreached {
            id
            amount {
              value
              currency {
                code
              }
            }
            escalationType
            escalationAction {
              description
              status
            }
            currentEscalationLimit {
              threshold {
                value
                currency {
                  code
                }
              }
              milestone
            }
            nextEscalationLimit {
              threshold {
                value
                currency {
                  code
                }
              }
              milestone
            }
            transactionLimit {
              paymentLimit {
                value
                currency {
                  code
                }
              }
              settlementLimit {
                value
                currency {
                  code
                }
              }
            }
          }
          ... on MerchantActivationEscalationsNotBreached {
            transactionLimit {
              paymentLimit {
                value
                currency {
                  code
                }
              }
              settlementLimit {
                value
                currency {
                  code
                }
              }
            }
          }
        }
      }
    }
  }
`);

/**
 * Here $id is the user's and not the merchant's. Both are plain IDs to TypeScript, so a mix-up
 * compiles and only shows in the answer.
 */
export const MERCHANT_ACTIVATION_USER_DETAILS_QUERY = graphql(`
  query userById($id: ID!) {
    userById(id: $id) {
      id
      isEmailVerified
      isContactNumberVerified
      isSignUpViaEmail
      signupCampaign
    }
  }
`);
