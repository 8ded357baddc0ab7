/*
 * Holds the GraphQL operations with which the notification settings read and change e-mail
 * recipients, SMS and WhatsApp messages, and find the phone numbers. Their types reach the hooks
 * through graphql, so a field must be selected here before a hook can read it.
 */
import { graphql } from '#/graphql/graphql';

/**
 * The list sent replaces the saved one. The answer has no merchant id, so Apollo can't match it to
 * the cached merchant; useEmailNotification reads the list again after a save.
 */
export const NOTIFICATION_EMAIL_UPDATE_MUTATION = graphql(`
  mutation notificationEmailUpdate($transactionReportEmail: [EmailAddress!]!) {
    notificationEmailUpdate(transactionReportEmail: $transactionReportEmail) {
      ... on NotificationEmailUpdateSuccessResponse {
        __typename
        code
        success
        message
        transactionReportEmail
      }
      ... on NotificationEmailUpdateFailureResponse {
        __typename
        code
        success
        message
      }
    }
  }
`);

/**
 * The answer doesn't carry isEnabled, so the status is read again after a save.
 */
export const SMS_NOTIFICATION_TOGGLE_MUTATION = graphql(`
  mutation smsNotificationToggle($toggleValue: Boolean!) {
    smsNotificationToggle(toggleValue: $toggleValue) {
      code
      success
      message
    }
  }
`);

export const WHATSAPP_NOTIFICATION_TOGGLE_MUTATION = graphql(`
  mutation whatsappNotificationToggle($source: String!, $toggleValue: Boolean!) {
    whatsappNotificationToggle(source: $source, toggleValue: $toggleValue) {
      code
      success
      message
    }
  }
`);

export const WHATSAPP_NOTIFICATION_STATUS_QUERY = graphql(`
  query whatsappNotificationStatus($source: String!) {
    whatsappNotificationStatus(source: $source) {
      code
      success
      message
      isEnabled
    }
  }
`);

export const SMS_NOTIFICATION_STATUS_QUERY = graphql(`
  query smsNotificationStatus {
    smsNotificationStatus {
      code
      success
      message
      isEnabled
    }
  }
`);

/**
 * Shares its operation name with MERCHANT_PHONE_QUERY; the id in both lets Apollo keep their
 * fields on one cached merchant.
 */
export const EMAIL_NOTIFICATION_QUERY = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      configurations {
        transactionReportEmail
      }
    }
  }
`);

export const MERCHANT_PHONE_QUERY = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      contactPerson {
        phone {
          value {
            number
          }
        }
      }
    }
  }
`);

export const USER_PHONE_QUERY = graphql(`
  query userById($id: ID!) {
    userById(id: $id) {
      id
      phone {
        number
        __typename
        countryCode
      }
    }
  }
`);
