import type { FieldMergeFunction, FieldPolicy, Reference, StoreObject } from '@apollo/client/cache';
import { cacheSizes } from '@apollo/client/utilities';
import { keyByFilters, PagedListCache, pagedLists } from './pagedList';
import possibleTypes from './possibleTypes.json';

/** A list of 5,000 payments has about 70,000 parts; what doesn't fit is read anew with each page. */
cacheSizes['inMemoryCache.executeSelectionSet'] = 200_000;

type MergeObjects = FieldMergeFunction<StoreObject | null>;

/** Keeps the fields that the newer answer didn't ask for. */
const mergeShallow: MergeObjects = (existing, incoming) => incoming && { ...existing, ...incoming };

function isRecord(value: unknown): value is StoreObject {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** As the shallow merge, for the fields' own fields too. */
const mergeNested: MergeObjects = (existing, incoming) => {
  if (!existing || !incoming) return incoming;
  const merged = Object.entries(incoming).map(([name, value]) => {
    const known = existing[name];
    return [name, isRecord(known) && isRecord(value) ? { ...known, ...value } : value];
  });
  return { ...existing, ...Object.fromEntries(merged) };
};

/** Some queries ask for less of a currency, whose name stays as long as its code does. */
function keepCurrency(known: unknown, amount: unknown) {
  if (!isRecord(known) || !isRecord(amount)) return amount;
  const [former, currency] = [known.currency, amount.currency];
  return isRecord(former) && isRecord(currency) && former.code === currency.code
    ? { ...amount, currency: { ...former, ...currency } }
    : amount;
}

/** As the shallow merge, for the amounts of one record. */
const mergeAmounts: MergeObjects = (existing, incoming) => {
  if (!existing || !incoming) return incoming;
  const merged = Object.entries(incoming).map(([name, amount]) => [
    name,
    keepCurrency(existing[name], amount),
  ]);
  return { ...existing, ...Object.fromEntries(merged) };
};

/** A payment's method may change its kind, and nothing of the old kind holds for the new. */
const mergeSameType: MergeObjects = (existing, incoming, options) =>
  existing?.__typename === incoming?.__typename
    ? mergeShallow(existing, incoming, options)
    : incoming;

/** Some queries ask for a phone number without the country's code, which stays as long as the number does. */
const mergeSameNumber: MergeObjects = (existing, incoming, options) =>
  existing?.number === incoming?.number ? mergeShallow(existing, incoming, options) : incoming;

const readProducts = (widget: StoreObject) => (widget.products ?? []) as StoreObject[];

type Widgets = { widgets: readonly StoreObject[] } | null;

/**
 * Keeps products marked as introduced, even when an answer arrives that the server sent before the
 * introduction.
 */
const keepSeenProducts: FieldMergeFunction<Widgets> = (existing, incoming) => {
  if (!existing || !incoming) return incoming;
  const seenTypes = existing.widgets
    .flatMap(readProducts)
    .filter(({ isFtuxComplete }) => isFtuxComplete)
    .map(({ type }) => type);
  const mark = (product: StoreObject) =>
    seenTypes.includes(product.type) ? { ...product, isFtuxComplete: true } : product;
  const widgets = incoming.widgets.map((widget) =>
    widget.products ? { ...widget, products: readProducts(widget).map(mark) } : widget,
  );
  return { ...incoming, widgets };
};

/** Keeps the pages of a settlement's payments, refunds … as one growing list for each kind. */
const settlementSources: FieldPolicy<readonly Reference[]> = {
  keyArgs: keyByFilters,
  merge(existing = [], incoming, { args }) {
    const offset = Number(args?.offset ?? 0);
    if (offset === 0) return incoming;
    // A page that was requested twice is added once.
    return existing.length > offset ? existing : [...existing, ...incoming];
  },
};

export type CacheMergeConfig = { disableCustomMerge: boolean };

/** The config is read at every merge, so it can still change after the start. */
export function createCache(config: CacheMergeConfig) {
  const mergeSwitchable: MergeObjects = (existing, incoming, options) =>
    config.disableCustomMerge && existing && incoming
      ? options.mergeObjects<StoreObject>(existing, incoming)
      : mergeShallow(existing, incoming, options);

  return new PagedListCache({
    possibleTypes,
    typePolicies: {
      User: { fields: { phone: { merge: mergeSameNumber } } },
      UserRole: { keyFields: ['merchant', ['id']] },
      Merchant: {
        fields: {
          activation: { merge: mergeSwitchable },
          business: { merge: mergeSwitchable },
          configurations: { merge: mergeSwitchable },
          contactPerson: { merge: mergeSwitchable },
          bank: { merge: mergeNested },
        },
      },
      Payment: {
        fields: {
          amount: { merge: mergeAmounts },
          customer: { merge: mergeShallow },
          method: { merge: mergeSameType },
        },
      },
      // Lists ask for a card without its id, so it can only be kept within its payment.
      PaymentMethodCard: { keyFields: false },
      PaymentLink: {
        fields: {
          amount: { merge: mergeAmounts },
          customer: { merge: mergeShallow },
          dates: { merge: mergeShallow },
        },
      },
      Settlement: {
        fields: { amount: { merge: mergeAmounts }, transactionSources: settlementSources },
      },
      Query: {
        fields: {
          ...pagedLists,
          paymentsWidgets: { merge: keepSeenProducts },
          // An answer without a status replaces one with it.
          merchantSelfServeWorkflowStatus: { merge: false },
        },
      },
    },
  });
}
