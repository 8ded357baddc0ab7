/*
 * Puts together the home screen's cards from constants, without asking the server. The role picks
 * which cards come and in which order, while role, activation status and API key access together
 * decide which products the card for accepting payments offers. The products are filtered first,
 * and a copy of that card with the remaining ones is handed to the choice by role, so the shared
 * constants stay unchanged.
 */
import { isFeatureAllowed } from '#/core/gates/isFeatureAllowed';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantActivationStatusEnum, UserRolePaymentsEnum } from '#/graphql/generated/enums';
import type { Widget } from '#/shared/homeWidgets/HomeWidgetProps';

/**
 * Narrowed to the member with `products`, so that they can be filtered below without first
 * checking `__typename`.
 */
type AcceptPaymentsWidget = Extract<Widget, { __typename: 'AcceptPaymentsWidget' }>;

const variant = 'VARIANT_A';

/** Its card finds out the handle, and words the invitation to share it. */
const PAYMENT_HANDLE: Widget = {
  __typename: 'PaymentHandleWidget',
  type: 'PAYMENT_HANDLE',
  variant,
  title: 'Payments Handle',
  description: null,
  paymentHandle: { title: null, paymentHandleSlug: '', url: null, paymentPageId: null },
};

const ONBOARDING_CARD: Widget = {
  __typename: 'OnboardingWidget',
  type: 'ONBOARDING_CARD',
  variant,
  title: 'Onboarding Card',
};

/**
 * Holds each product that may be offered. One added here also needs an entry of the same `type` in
 * `isAllowed`, or it is filtered out for everyone.
 */
const ACCEPT_PAYMENTS: AcceptPaymentsWidget = {
  __typename: 'AcceptPaymentsWidget',
  type: 'ACCEPT_PAYMENTS',
  variant,
  title: 'Accept Payments',
  products: [
    {
      type: 'payment_link',
      title: 'Payment Link',
      description: 'Create a link and send it to your customers to accept payments',
      isFtuxComplete: true,
      isNewLaunch: false,
    },
    {
      type: 'payment_gateway',
      title: 'Payment Gateway',
      description: 'Integrate a Gateway to your website through seamless API integration',
      isFtuxComplete: false,
      isNewLaunch: false,
    },
  ],
};

const RECENT_TRANSACTIONS: Widget = {
  __typename: 'RecentTransactionsWidget',
  type: 'RECENT_TRANSACTIONS',
  variant,
  title: 'Recent Transactions',
};

const SETTLEMENTS: Widget = {
  __typename: 'SettlementsWidget',
  type: 'SETTLEMENTS',
  variant,
  title: 'SETTLEMENTS',
  description: '',
};

const PAYMENT_ANALYTICS: Widget = {
  __typename: 'PaymentAnalyticsWidget',
  type: 'PAYMENT_ANALYTICS',
  variant,
  title: 'Payment Insights',
};

function getFallbackWidgetData(
  role: UserRolePaymentsEnum | null | undefined,
  acceptPayments: Widget,
): Widget[] {
  // A null or undefined role, like one without a case of its own, gets the longest list.
  switch (role) {
    case 'FINANCE':
      return [ONBOARDING_CARD, RECENT_TRANSACTIONS, SETTLEMENTS, PAYMENT_ANALYTICS];
    case 'OPERATIONS':
      return [PAYMENT_HANDLE, acceptPayments, RECENT_TRANSACTIONS, SETTLEMENTS, PAYMENT_ANALYTICS];
    case 'SELLER_APP':
      return [acceptPayments, RECENT_TRANSACTIONS, PAYMENT_ANALYTICS];
    default:
      return [
        PAYMENT_HANDLE,
        ONBOARDING_CARD,
        acceptPayments,
        RECENT_TRANSACTIONS,
        SETTLEMENTS,
        PAYMENT_ANALYTICS,
      ];
  }
}

/** The home screen's cards where the server's choice of them didn't arrive. */
export function widgetFallbackData(
  role: UserRolePaymentsEnum | null | undefined,
  merchantActivationStatus: MerchantActivationStatusEnum | null | undefined,
  activationData: ActivationData | undefined,
) {
  // Keyed by product `type`. While `activationData` is undefined, the gateway counts as not
  // allowed, whatever the role and status permit.
  const isAllowed: Record<string, boolean> = {
    payment_link: isFeatureAllowed('paymentLink.create', role, merchantActivationStatus),
    payment_gateway:
      isFeatureAllowed('paymentGateway.generateApiKeys', role, merchantActivationStatus) &&
      activationData?.hasApiKeyAccess === true,
  };
  // This may leave nothing: without a role and a status, the card still comes, but with an empty
  // list of products.
  const products = ACCEPT_PAYMENTS.products.filter(({ type }) => isAllowed[type]);
  return getFallbackWidgetData(role, { ...ACCEPT_PAYMENTS, products });
}
