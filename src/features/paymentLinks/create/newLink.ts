/*
 * Defines how an order for a payment link is sent, and how its result is found again when the
 * answer was lost. `find` goes through the newest links, drops those that can't be the ordered
 * one, loads the rest one by one and compares them with what was typed. It works on the ids that
 * were there earlier and on the user who asked, so both have to belong to the same order as the
 * variables.
 */
import type { ApolloClient } from '@apollo/client';
import { writeMoney } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import {
  PAYMENT_LINK_BY_ID,
  PAYMENT_LINK_CREATE,
  PAYMENT_LINKS_QUERY,
} from '#/features/paymentLinks/documents';
import type { ResultOf } from '#/graphql/graphql';
import i18n from '#/i18n/i18n';
import { pickRows } from '#/shared/lists/paging';
import { isKeptText } from '#/shared/orders/keptText';
import type { OrderKind } from '#/shared/orders/OrderKind';
import { reloadQueries } from '#/shared/requests/reloadQueries';
import { sendRequest } from '#/shared/requests/sendRequest';
import type { PaymentLinkCreateVariables } from './paymentLinkForm';

/**
 * `find` gives a link that was loaded by its id as this type too, so both documents have to select
 * the fields that `describeCreatedLink` reads.
 */
export type CreatedLink = NonNullable<
  ResultOf<typeof PAYMENT_LINK_CREATE>['paymentLinkCreate']['paymentLink']
>;

/** For the screen that shows a new link. */
export function describeCreatedLink(link: CreatedLink) {
  const { id, status, amount, url, dates, customer, notifyBy, description } = link;
  return {
    paymentLinkId: id,
    status,
    amount,
    url,
    createdAt: dates.createdAt,
    email: customer?.email ?? '',
    paymentLinkSent: Boolean(notifyBy?.sms || notifyBy?.email),
    description,
  };
}

/** The newest first. Others may make some while an order is under way. */
async function listNewest(client: ApolloClient) {
  const { data } = await client.query({
    query: PAYMENT_LINKS_QUERY,
    variables: { offset: 0, limit: 20 },
    // Stored in the cache, this first page would remove the further pages of lists on show.
    fetchPolicy: 'no-cache',
  });
  // Without this, a list that failed to load would look like an empty one, and `find` would report
  // that no link was made.
  if (!data) throw new Error(i18n.t('common.somethingWentWrong'));
  return pickRows(data.paymentLinks?.paymentLinks ?? []);
}

async function loadLink(client: ApolloClient, id: string) {
  const variables = { id, fetchPaymentDetails: false };
  const { data } = await client.query({ query: PAYMENT_LINK_BY_ID, variables });
  return data?.paymentLinkById;
}

type Link = NonNullable<Awaited<ReturnType<typeof loadLink>>>;

/** Servers may put the country before a number. */
const isSameNumber = (kept?: string | null, typed?: string | null) =>
  !typed || Boolean(kept?.endsWith(typed));

/** Servers may cut off the seconds. */
const isSameTime = (kept?: string | null, typed?: string | null) =>
  !typed || Math.abs(Date.parse(kept ?? '') - Date.parse(typed)) < 60_000;

/** Compares what the merchant has typed or chosen. */
const isMadeFrom = (link: Link, order: PaymentLinkCreateVariables) =>
  isKeptText(link.description, order.description) &&
  isKeptText(link.referenceId, order.referenceId) &&
  isKeptText(link.customer?.email, order.customer?.email) &&
  isSameNumber(link.customer?.phone?.number, order.customer?.phone?.number) &&
  isSameTime(link.dates.expireBy, order.expireBy) &&
  (!order.isPartiallyPayable || Boolean(link.isPartiallyPayable));

/** A link that asks a customer for money: two would ask for it twice. */
export const newLink: OrderKind<PaymentLinkCreateVariables, CreatedLink> = {
  name: 'paymentLink',
  describe: ({ amount }) =>
    constructTranslatedSentence(i18n.t('createPaymentLink.news'), [writeMoney(amount)]),
  // Ids are what `find` compares with `earlier`, so this has to stay a list of ids.
  listPresent: async (client) => (await listNewest(client)).map(({ id }) => id),
  send: (client, variables) =>
    sendRequest(client, PAYMENT_LINK_CREATE, variables, {
      pick: ({ paymentLink }) => paymentLink,
    }),
  // DONE needs a match in all that was typed; a field left empty matches anything in the number
  // and time checks. An expiry typed as 23:59:59.999 and kept as 23:59:00 is 59,999 ms off, just
  // under the minute allowed. A typed expiry that the link lacks gives NaN, which is no match.
  async find(client, { variables, earlier, asker }) {
    let isSimilarThere = false;
    for (const { id, amount } of await listNewest(client)) {
      // `Number` lets the strict comparison hold for an amount that comes as text, too.
      const { value, currency } = amount.generated;
      const isSameAmount =
        Number(value) === variables.amount.value &&
        currency.code === variables.amount.currency.code;
      // The list is enough for these two checks, so a link is loaded only if it is new and has the
      // right amount.
      if (earlier.includes(id) || !isSameAmount) continue;
      const link = await loadLink(client, id);
      // A link that names no user stays in the running, since it may be the asker's; only another
      // user's id rules it out.
      if (!link || (link.user && link.user.id !== asker.userId)) continue;
      if (isMadeFrom(link, variables)) return { end: 'DONE', result: link };
      // Same amount, not from someone else, but with other texts: it may or may not be the ordered
      // link. The search goes on, as a later one may match in full.
      isSimilarThere = true;
    }
    // UNKNOWN makes the merchant look before asking again, while undefined says that nothing like
    // the order was found.
    return isSimilarThere ? { end: 'UNKNOWN', message: i18n.t('news.similar') } : undefined;
  },
  onEnd: (client) => reloadQueries(client, ['paymentLinks']),
};
