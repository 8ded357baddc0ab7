import type { DomainResolvers } from '../schema';
import type { SchemaType } from '../schemaTypes';
import { type MemberVisit, member } from '../visit';

const SEVERAL_PAYMENTS = 10;

const PRODUCTS = [
  { type: 'payment_link', title: 'Payment Links', description: 'Share a link to get paid' },
  { type: 'payment_gateway', title: 'Payment Gateway', description: 'Take payments on your site' },
  { type: 'qr_code', title: 'QR Codes', description: 'Get paid at your counter' },
  { type: 'payment_page', title: 'Payment Pages', description: 'A page of your own, without code' },
];

function getSegment({ world, merchant }: MemberVisit): SchemaType<'PaymentsSegmentEnum'> {
  if (!merchant.activation.isActivated) return 'PAYMENTS_NOT_ENABLED';
  const count = world.payments.filter(({ merchantId }) => merchantId === merchant.id).length;
  if (count === 0) return 'PAYMENTS_ENABLED_AND_NOT_TRANSACTED';
  return count < SEVERAL_PAYMENTS
    ? 'PAYMENTS_ENABLED_AND_TRANSACTED'
    : 'PAYMENTS_ENABLED_AND_FREQUENTLY_TRANSACTED';
}

function createPaymentHandle({ merchant: { id, name } }: MemberVisit) {
  const slug = (name.display ?? id).toLowerCase().replaceAll(/[^a-z0-9]/g, '');
  return {
    title: name.display,
    paymentHandleSlug: `@${slug}`,
    url: `https://pay.kestrane.test/@${slug}`,
    paymentPageId: `pl_${id}`,
  };
}

function getWidgets(visit: MemberVisit) {
  const onboarding = { __typename: 'OnboardingWidget', type: 'ONBOARDING_CARD' };
  const products = {
    __typename: 'AcceptPaymentsWidget',
    type: 'ACCEPT_PAYMENTS',
    title: 'Accept Payments',
    products: PRODUCTS.map((product) => ({ ...product, isFtuxComplete: true, isNewLaunch: false })),
  };
  const segment = getSegment(visit);
  if (segment === 'PAYMENTS_NOT_ENABLED') return [onboarding, products];
  const handle = {
    __typename: 'PaymentHandleWidget',
    type: 'PAYMENT_HANDLE',
    title: 'Your payment handle',
    description: 'Share it to get paid at once',
    paymentHandle: createPaymentHandle(visit),
  };
  if (segment === 'PAYMENTS_ENABLED_AND_NOT_TRANSACTED') return [handle, products];
  return [
    { __typename: 'PaymentAnalyticsWidget', type: 'PAYMENT_ANALYTICS', title: 'Payment insights' },
    handle,
    {
      __typename: 'RecentTransactionsWidget',
      type: 'RECENT_TRANSACTIONS',
      title: 'Recent payments',
    },
    { __typename: 'SettlementsWidget', type: 'SETTLEMENTS', title: 'Settlements' },
    products,
  ];
}

export const homeResolvers: DomainResolvers = {
  Query: {
    paymentsWidgets: member((_args, visit) => ({
      segment: getSegment(visit),
      widgets: getWidgets(visit).map((widget) => ({ variant: 'VARIANT_A', ...widget })),
    })),
  },
};
