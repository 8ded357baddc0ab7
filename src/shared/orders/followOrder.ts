import type { ApolloClient } from '@apollo/client';
import { dropNews, leaveNews } from '#/core/news/news';
import { type Asker, isSameMerchant } from '#/core/store/asker';
import { wait } from '#/core/timeLimit';
import i18n from '#/i18n/i18n';
import { describeEnd } from '#/shared/requests/describeEnd';
import type { OrderKind, OrderOutcome } from './OrderKind';
import { findKept, forgetOrder, isOpen, type Order, openOrders, updateOrder } from './openOrders';

const LOOK_INTERVAL_MS = 5000;
/** After so many looks without a result, the merchant is asked to see to it. */
const LOOKS_IN_VAIN = 12;

/** Orders that are being placed, and those that the server may still answer. */
export const underWay = new Set<string>();
/** Orders that the app looks for. */
const followed = new Set<string>();

/** Two orders with one name are the same, whoever has placed them for the merchant. */
export const nameOrder = <Variables, Result>(
  kind: OrderKind<Variables, Result>,
  { variables, asker }: { variables: Variables; asker: Asker },
) => JSON.stringify([kind.name, asker.merchantId, kind.identify?.(variables) ?? variables]);

/** Ends an order, and tells whether it had no end yet. */
export function close<Variables, Result>(
  client: ApolloClient,
  kind: OrderKind<Variables, Result>,
  order: Order<Variables>,
  outcome: OrderOutcome<Result>,
) {
  if (!findKept(order)) return false;
  forgetOrder(order);
  const { id } = (outcome.end === 'DONE' ? outcome.result : {}) as { id?: string };
  // No other order may take this one's result for its own.
  for (const other of openOrders.read()) {
    if (id && other.kind === order.kind) updateOrder(other, { earlier: [...other.earlier, id] });
  }
  dropNews(nameOrder(kind, order));
  kind.onEnd?.(client, order, outcome);
  return true;
}

/** News that an order wasn't done have its name, by which a new try takes them back. */
function tell<Variables, Result>(
  kind: OrderKind<Variables, Result>,
  order: Order<Variables>,
  outcome: OrderOutcome<Result>,
) {
  const newsId = outcome.end === 'DONE' ? undefined : nameOrder(kind, order);
  leaveNews(order.asker, describeEnd(kind.describe(order.variables), outcome), newsId);
}

export function closeAndTell<Variables, Result>(
  client: ApolloClient,
  kind: OrderKind<Variables, Result>,
  order: Order<Variables>,
  outcome: OrderOutcome<Result>,
) {
  if (close(client, kind, order, outcome)) tell(kind, order, outcome);
}

/**
 * Looks once for the result of an order. Nothing is known as long as its merchant isn't served, the
 * record can't be read, or another order is under way, whose result might be taken for this one's.
 */
export async function lookOnce<Variables, Result>(
  client: ApolloClient,
  kind: OrderKind<Variables, Result>,
  order: Order<Variables>,
) {
  const isOtherDue = openOrders
    .read()
    .some(
      ({ id, kind: name, stage }) => name === kind.name && stage === 'SENT' && underWay.has(id),
    );
  if (isOtherDue || !isSameMerchant(order.asker)) return undefined;
  return kind.find(client, findKept(order) ?? order).then(
    (found) => ({ found }),
    () => undefined,
  );
}

/**
 * Looks for the result of an order whose answer was lost, until it is known, and leaves news about
 * it. It stops when the merchant is left, and has to be called again after that.
 */
export async function followOrder<Variables, Result>(
  client: ApolloClient,
  kind: OrderKind<Variables, Result>,
  order: Order<Variables>,
) {
  const isAnswerDue = underWay.has(order.id) && order.stage !== 'LOST';
  if (isAnswerDue || followed.has(order.id) || !isOpen(order)) return;
  if (order.stage === 'UNSENT') {
    const message = i18n.t('news.tryAgain');
    return closeAndTell(client, kind, order, { end: 'NOT_DONE', message });
  }
  followed.add(order.id);
  updateOrder(order, { stage: 'LOST' });
  let looksInVain = 0;
  while (findKept(order) && isSameMerchant(order.asker)) {
    const look = await lookOnce(client, kind, order);
    if (!isSameMerchant(order.asker)) break;
    const end = look?.found ?? { end: 'UNKNOWN', message: i18n.t('news.noSign') };
    if (end.end !== 'UNKNOWN') {
      closeAndTell(client, kind, order, end);
    } else if (look && looksInVain === LOOKS_IN_VAIN) {
      // A slow server may still do it, so the order is kept for when it's placed again.
      updateOrder(order, { stage: 'GIVEN_UP' });
      tell(kind, order, end);
      kind.onEnd?.(client, order, end);
      break;
    } else {
      if (look && !underWay.has(order.id)) looksInVain += 1;
      await wait(LOOK_INTERVAL_MS);
    }
  }
  followed.delete(order.id);
}
