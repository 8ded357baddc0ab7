import type { ApolloClient } from '@apollo/client';
import { formatApolloError } from '#/core/formats/text';
import { dropNews, leaveNews } from '#/core/news/news';
import { getAsker, isHere } from '#/core/store/asker';
import { wait, withTimeLimit } from '#/core/timeLimit';
import i18n from '#/i18n/i18n';
import { drawRandomBits } from '#/platform/device/secureRandom';
import { describeEnd } from '#/shared/requests/describeEnd';
import { type Outcome, unknownEnd } from '#/shared/requests/sendRequest';
import { type Order, openOrders } from './openOrders';

/** What any mutation answers. */
export type AnyAnswer = Record<string, object>;

export type OrderOutcome<Result = unknown> = Outcome<AnyAnswer, Result>;

export interface OrderKind<Variables, Result = unknown> {
  /** The name under which the device keeps open orders of this kind. */
  name: string;
  /** As news call it: "Refund of ₹499.00". */
  describe: (variables: Variables) => string;
  /** Ids of the records that exist now; the order's result is a record that isn't among them. */
  listPresent: (client: ApolloClient, variables: Variables) => Promise<string[]>;
  send: (client: ApolloClient, variables: Variables) => Promise<OrderOutcome<Result>>;
  /**
   * Looks in the server's records for the result of an order. Nothing if there is no record that
   * fits.
   */
  find: (
    client: ApolloClient,
    order: Order<Variables>,
  ) => Promise<OrderOutcome<Result> | undefined>;
  /** Reloads whatever shows the result. The user may have switched to another merchant by then. */
  onEnd?: (client: ApolloClient, order: Order<Variables>, outcome: OrderOutcome<Result>) => void;
}

/** After this time without an answer, the app looks for the result itself. */
const LONGEST_SILENCE_MS = 60_000;
const LOOK_INTERVAL_MS = 5000;
/** An order without a result after this many looks counts as not carried out. */
const LOOKS_IN_VAIN = 12;

/** Orders that the server may still answer. */
const underWay = new Set<string>();
/** Orders that the app looks for. */
const followed = new Set<string>();

const isOpen = (id: string) => openOrders.read().some((order) => order.id === id);

const stillLooking = () => ({ end: 'UNKNOWN' as const, message: i18n.t('news.stillLooking') });

/** The same order, if it was placed before and has no end yet. */
function findOpen<Variables, Result>(kind: OrderKind<Variables, Result>, variables: Variables) {
  const name = JSON.stringify([kind.name, variables, getAsker()]);
  return openOrders
    .read()
    .find((open) => JSON.stringify([open.kind, open.variables, open.asker]) === name);
}

/** Leaves news of an order that has no end yet, which stay until it has one. */
export function tellOfOpen<Variables, Result>(
  kind: OrderKind<Variables, Result>,
  variables: Variables,
) {
  const open = findOpen(kind, variables);
  if (open) leaveNews(open.asker, describeEnd(kind.describe(variables), stillLooking()), open.id);
}

/** Ends an order, and tells whether it was still open. */
function close<Variables, Result>(
  client: ApolloClient,
  kind: OrderKind<Variables, Result>,
  order: Order<Variables>,
  outcome: OrderOutcome<Result>,
) {
  if (!isOpen(order.id)) return false;
  openOrders.change((orders) => orders.filter(({ id }) => id !== order.id));
  dropNews(order.id);
  kind.onEnd?.(client, order, outcome);
  return true;
}

function closeAndTell<Variables, Result>(
  client: ApolloClient,
  kind: OrderKind<Variables, Result>,
  order: Order<Variables>,
  outcome: OrderOutcome<Result>,
) {
  if (!close(client, kind, order, outcome)) return;
  leaveNews(order.asker, describeEnd(kind.describe(order.variables), outcome));
}

/**
 * Looks for the result of an order whose answer was lost, until it is known, and leaves news about
 * it. It stops when the user switches merchants or signs out, and has to be called again after
 * that.
 */
export async function followOrder<Variables, Result>(
  client: ApolloClient,
  kind: OrderKind<Variables, Result>,
  order: Order<Variables>,
) {
  const isAnswerDue = underWay.has(order.id) && !order.isLost;
  if (isAnswerDue || followed.has(order.id)) return;
  followed.add(order.id);
  let looksInVain = 0;
  while (isOpen(order.id) && isHere(order.asker)) {
    const found = await kind.find(client, order).catch(unknownEnd);
    if (!isHere(order.asker)) break;
    if (found && found.end !== 'UNKNOWN') {
      closeAndTell(client, kind, order, found);
    } else if (looksInVain === LOOKS_IN_VAIN) {
      const message = i18n.t('news.tryAgain');
      closeAndTell(client, kind, order, { end: 'NOT_DONE', message });
    } else {
      if (!found && !underWay.has(order.id)) looksInVain += 1;
      await wait(LOOK_INTERVAL_MS);
    }
  }
  followed.delete(order.id);
}

/**
 * Sends an order, and never twice. The existing records are read right before, so that none of them
 * is taken for its result; if that fails, nothing is sent. An order without a known result is
 * followed, and can't be repeated until then.
 */
export async function placeOrder<Variables, Result>(
  client: ApolloClient,
  kind: OrderKind<Variables, Result>,
  variables: Variables,
): Promise<OrderOutcome<Result>> {
  const asker = getAsker();
  let earlier: string[];
  try {
    earlier = await kind.listPresent(client, variables);
  } catch (error) {
    return { end: 'NOT_DONE', message: formatApolloError((error as Error).message) };
  }
  if (!isHere(asker)) return { end: 'NOT_DONE', message: i18n.t('common.somethingWentWrong') };
  if (findOpen(kind, variables)) return stillLooking();

  const id = `${Date.now()}-${drawRandomBits()}`;
  const order: Order<Variables> = { id, kind: kind.name, variables, asker, earlier };
  openOrders.change((orders) => [...orders, order]);
  underWay.add(id);
  const answer = kind
    .send(client, variables)
    .catch(unknownEnd)
    .finally(() => underWay.delete(id));
  const outcome = await withTimeLimit(answer, LONGEST_SILENCE_MS).catch(unknownEnd);
  if (outcome.end !== 'UNKNOWN') {
    close(client, kind, order, outcome);
    return outcome;
  }

  const lost = { ...order, isLost: true };
  openOrders.change((orders) => orders.map((open) => (open.id === id ? lost : open)));
  answer.then((late) => {
    if (late.end !== 'UNKNOWN') closeAndTell(client, kind, lost, late);
  });
  const found = await kind.find(client, lost).catch(unknownEnd);
  // After a switch of merchant, `find` has read the other merchant's record.
  const isKnown = found && found.end !== 'UNKNOWN' && isHere(asker);
  if (isKnown && close(client, kind, lost, found)) return found;
  followOrder(client, kind, lost);
  return stillLooking();
}
