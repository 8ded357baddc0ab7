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
import type { OrderKind } from '#/shared/orders/placeOrder';
import { reloadQueries } from '#/shared/requests/reloadQueries';
import { sendRequest } from '#/shared/requests/sendRequest';
import type { PaymentLinkCreateVariables } from './paymentLinkForm';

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
  if (!data) throw new Error(i18n.t('common.somethingWentWrong'));
  return data.paymentLinks.paymentLinks.map(({ id }) => id);
}

async function loadLink(client: ApolloClient, id: string) {
  const variables = { id, fetchPaymentDetails: false };
  const { data } = await client.query({ query: PAYMENT_LINK_BY_ID, variables });
  return data?.paymentLinkById;
}

type Link = NonNullable<Awaited<ReturnType<typeof loadLink>>>;

/** Servers keep addresses in small letters. */
const fold = (text?: string | null) => (text ?? '').trim().toLowerCase();

/** Servers may put the country before a number. */
const isSameNumber = (kept?: string | null, typed?: string | null) =>
  typed ? fold(kept).endsWith(typed) : !kept;

/** Servers may cut off the seconds. */
const isSameTime = (kept?: string | null, typed?: string | null) =>
  kept && typed ? Math.abs(Date.parse(kept) - Date.parse(typed)) < 60_000 : !kept === !typed;

function isMadeFrom(link: Link, order: PaymentLinkCreateVariables, userId?: string) {
  const { amount, customer, user } = link;
  return (
    Number(amount.generated.value) === order.amount.value &&
    amount.generated.currency.code === order.amount.currency.code &&
    fold(link.description) === fold(order.description) &&
    fold(link.referenceId) === fold(order.referenceId) &&
    fold(customer?.email) === fold(order.customer?.email) &&
    isSameNumber(customer?.phone?.number, order.customer?.phone?.number) &&
    isSameTime(link.dates.expireBy, order.expireBy) &&
    Boolean(link.isPartiallyPayable) === Boolean(order.isPartiallyPayable) &&
    (!user || user.id === userId)
  );
}

/** A link that asks a customer for money: two would ask for it twice. */
export const newLink: OrderKind<PaymentLinkCreateVariables, CreatedLink> = {
  name: 'paymentLink',
  describe: ({ amount }) =>
    constructTranslatedSentence(i18n.t('createPaymentLink.news'), [writeMoney(amount)]),
  listPresent: listNewest,
  send: (client, variables) =>
    sendRequest(client, PAYMENT_LINK_CREATE, variables, {
      pick: ({ paymentLink }) => paymentLink,
    }),
  async find(client, { variables, earlier, asker }) {
    for (const id of await listNewest(client)) {
      if (earlier.includes(id)) break;
      const link = await loadLink(client, id);
      if (link && isMadeFrom(link, variables, asker.userId)) return { end: 'DONE', result: link };
    }
    return undefined;
  },
  onEnd: (client) => reloadQueries(client, ['paymentLinks']),
};
