/*
 * Decides what the home screen of a merchant shows and remembers which products its team has been
 * introduced to. The query first sorts the merchant into a segment by its payments, then builds
 * the widgets from that segment, the role and the products on offer. The mutations change two sets
 * on the merchant record, `knownProducts` and `newProducts`, which belong to the merchant and not
 * to a single user.
 */
import type { DomainResolvers } from '../schema';
import type { SchemaType } from '../schemaTypes';
import { type MemberVisit, member, refuse } from '../visit';
import { describeHandle, mayHaveHandle } from '../world/paymentHandles';
import { isProduct, listProducts } from '../world/products';
import { SELLERS } from '../world/roles';
import { DONE } from './outcomes';

/**
 * The count from which payments are frequent: 9 are still `TRANSACTED`, 10 are
 * `FREQUENTLY_TRANSACTED`.
 */
const SEVERAL_PAYMENTS = 10;

function getSegment({ world, merchant }: MemberVisit): SchemaType<'PaymentsSegmentEnum'> {
  if (!merchant.activation.isActivated) return 'PAYMENTS_NOT_ENABLED';
  // Payments count whatever their status, so even a single failed one moves the merchant out of
  // `NOT_TRANSACTED`.
  const count = world.payments.filter(({ merchantId }) => merchantId === merchant.id).length;
  if (count === 0) return 'PAYMENTS_ENABLED_AND_NOT_TRANSACTED';
  return count < SEVERAL_PAYMENTS
    ? 'PAYMENTS_ENABLED_AND_TRANSACTED'
    : 'PAYMENTS_ENABLED_AND_FREQUENTLY_TRANSACTED';
}

/** What a shop earns comes first; one that takes no payments yet begins with its activation. */
function listWidgets(visit: MemberVisit, segment: SchemaType<'PaymentsSegmentEnum'>) {
  const { merchant, role } = visit;
  const products = listProducts(merchant, role);
  const isEarning =
    segment === 'PAYMENTS_ENABLED_AND_TRANSACTED' ||
    segment === 'PAYMENTS_ENABLED_AND_FREQUENTLY_TRANSACTED';
  // The order here is the order of the answer. A condition that fails leaves `false` in its place,
  // which the filter at the end removes; recent transactions have no condition and are there for
  // everyone.
  return [
    SELLERS.includes(role) &&
      mayHaveHandle(merchant) && {
        __typename: 'PaymentHandleWidget',
        type: 'PAYMENT_HANDLE',
        title: 'Payments Handle',
        description: 'Share your Tirrel link to get paid instantly.',
        paymentHandle: describeHandle(merchant),
      },
    role !== 'SELLER_APP' && {
      __typename: 'OnboardingWidget',
      type: 'ONBOARDING_CARD',
      title: 'Onboarding Card',
    },
    isEarning && {
      __typename: 'PaymentAnalyticsWidget',
      type: 'PAYMENT_ANALYTICS',
      title: 'Payment Insights',
    },
    products.length > 0 && {
      __typename: 'AcceptPaymentsWidget',
      type: 'ACCEPT_PAYMENTS',
      title: 'Accept Payments',
      products,
    },
    {
      __typename: 'RecentTransactionsWidget',
      type: 'RECENT_TRANSACTIONS',
      title: 'Recent Transactions',
    },
  ].filter((widget) => widget !== false);
}

type Introduction = { product: string; isFtuxComplete: boolean; isNewLaunch?: boolean | null };

/**
 * Adding twice or deleting what is absent changes nothing, so requests can be repeated.
 */
function mark(products: Set<string>, product: string, isMarked: boolean) {
  if (isMarked) products.add(product);
  else products.delete(product);
}

export const homeResolvers: DomainResolvers = {
  Query: {
    paymentsWidgets: member((_args, visit) => {
      const segment = getSegment(visit);
      const widgets = listWidgets(visit, segment);
      return { segment, widgets: widgets.map((widget) => ({ variant: 'VARIANT_A', ...widget })) };
    }),
  },
  Mutation: {
    paymentsProductFtuxUpdate: member(
      ({ product, isFtuxComplete, isNewLaunch }: Introduction, { merchant }) => {
        // This comes before both marks, so an unknown name never gets into the sets.
        if (!isProduct(product)) refuse(`There is no product "${product}".`);
        mark(merchant.knownProducts, product, isFtuxComplete);
        // Without a boolean the new-launch mark stays as it is; only an explicit `false` removes
        // it.
        if (typeof isNewLaunch === 'boolean') mark(merchant.newProducts, product, isNewLaunch);
        return DONE;
      },
    ),
    paymentsNewLaunchProductViewUpdate: member((_args, { merchant }) => {
      merchant.newProducts.clear();
      return DONE;
    }),
  },
};
