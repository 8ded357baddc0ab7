import type { ApolloClient } from '@apollo/client';
import { formatApolloError } from '#/core/formats/text';
import { appStore } from '#/core/store/appStore';
import { withTimeLimit } from '#/core/timeLimit';
import {
  PAYMENT_LINK_BY_ID,
  PAYMENT_LINK_CREATE,
  PAYMENT_LINKS_QUERY,
} from '#/features/paymentLinks/documents';
import type { ResultOf } from '#/graphql/graphql';
import { type Outcome, reloadQueries, sendRequest } from '#/shared/requests/sendRequest';
import type { PaymentLinkCreateVariables } from './paymentLinkForm';

type Answer = ResultOf<typeof PAYMENT_LINK_CREATE>;
export type CreatedLink = NonNullable<Answer['paymentLinkCreate']['paymentLink']>;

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

/** A creation that may have made a link although nobody has said so. */
type LostCreation = {
  variables: PaymentLinkCreateVariables;
  /** Links that the app had heard of before. */
  earlierLinks: Set<string | undefined>;
};

const LISTS = ['paymentLinks'];
const LONGEST_WAIT_MS = 60_000;
const SECOND_LOOK_MS = 2000;

const NO_ANSWER = { isSuccess: false, isAnswered: false, message: formatApolloError('') } as const;

const fold = (text?: string | null) => (text ?? '').toLowerCase();

function isMadeFrom(link: CreatedLink, variables: PaymentLinkCreateVariables) {
  const { value, currency } = link.amount.generated;
  return (
    Number(value) === variables.amount.value &&
    currency.code === variables.amount.currency.code &&
    fold(link.description) === fold(variables.description) &&
    fold(link.customer?.email) === fold(variables.customer?.email)
  );
}

/** Looks among the newest links for one that a lost creation has made. */
async function findLink(client: ApolloClient, { variables, earlierLinks }: LostCreation) {
  const { data } = await client.query({
    query: PAYMENT_LINKS_QUERY,
    variables: { offset: 0, limit: 7 },
    fetchPolicy: 'network-only',
  });
  const newLinks = data?.paymentLinks.paymentLinks.filter(
    (link) => !earlierLinks.has(client.cache.identify(link)),
  );
  for (const { id } of newLinks ?? []) {
    const answer = await client.query({
      query: PAYMENT_LINK_BY_ID,
      variables: { id, fetchPaymentDetails: false },
    });
    const link = answer.data?.paymentLinkById;
    if (link && isMadeFrom(link, variables)) return link;
  }
  return undefined;
}

/**
 * For one form, which makes one link. When an answer gets lost, the link is looked for, and
 * looked for again before the next try: customers would be asked for the same money twice.
 */
export function createLinkMaker(client: ApolloClient) {
  const merchantId = appStore.getString('MERCHANT_ID');
  let lost: LostCreation | undefined;

  async function findLostLink(): Promise<Outcome<Answer, CreatedLink> | undefined> {
    const link = lost && (await findLink(client, lost));
    if (!link) return undefined;
    await reloadQueries(client, LISTS);
    return { isSuccess: true, result: link };
  }

  return async function makeLink(
    variables: PaymentLinkCreateVariables,
  ): Promise<Outcome<Answer, CreatedLink>> {
    try {
      const found = await findLostLink();
      if (found) return found;
    } catch {
      return NO_ANSWER;
    }

    // While a lost link was looked for, the user may have turned to another merchant.
    if (appStore.getString('MERCHANT_ID') !== merchantId) return NO_ANSWER;
    const earlierLinks = new Set(Object.keys(client.cache.extract() as object));
    const request = sendRequest(client, PAYMENT_LINK_CREATE, variables, {
      pick: ({ paymentLink }) => paymentLink,
      reload: LISTS,
    });
    const outcome = await withTimeLimit(request, LONGEST_WAIT_MS).catch(() => NO_ANSWER);
    lost = outcome.isSuccess || outcome.isAnswered ? undefined : { variables, earlierLinks };
    if (!lost) return outcome;

    try {
      const found = await findLostLink();
      if (found) return found;
      await new Promise((resolve) => setTimeout(resolve, SECOND_LOOK_MS));
      return (await findLostLink()) ?? outcome;
    } catch {
      return outcome;
    }
  };
}
