/*
 * Asks in one request for the payment widgets, whose kinds differ in their fields. An error is
 * itself a kind of widget, so it can arrive among the others.
 */
import { graphql } from './graphql';

/**
 * Each branch selects __typename, by which a reader narrows to the fields of that kind. Some
 * kinds, such as recent transactions, bring only their headings, so their contents have to come
 * from another request.
 */
export const PAYMENTS_WIDGETS_QUERY = graphql(`
  query paymentsWidgets {
    paymentsWidgets {
      segment
      widgets {
        ... on PaymentsWidgetError {
          __typename
          type
          errorCode
          errorDescription
        }
        ... on PaymentHandleWidget {
          __typename
          type
          variant
          title
          description
          paymentHandle {
            title
            paymentHandleSlug
            url
            paymentPageId
          }
        }
        ... on OnboardingWidget {
          __typename
          type
          variant
          title
        }
        ... on AcceptPaymentsWidget {
          __typename
          type
          variant
          title
          products {
            type
            title
            description
            isFtuxComplete
            isNewLaunch
          }
        }
        ... on RecentTransactionsWidget {
          __typename
          type
          variant
          title
        }
        ... on SettlementsWidget {
          __typename
          type
          variant
          title
          description
        }
        ... on PaymentAnalyticsWidget {
          __typename
          type
          variant
          title
        }
      }
    }
  }
`);
