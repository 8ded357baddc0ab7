import type { ApolloClient } from '@apollo/client';
import { constructTranslatedSentence, formatApolloError } from '#/core/formats/text';
import { isSessionOver } from '#/core/graphql/unauthorisedResponse';
import { dropNews, leaveNews } from '#/core/news/news';
import { getAsker, isHere } from '#/core/store/asker';
import { wait, withTimeLimit } from '#/core/timeLimit';
import i18n from '#/i18n/i18n';
import { drawRandomBits } from '#/platform/device/secureRandom';
import { describeEnd } from '#/shared/requests/describeEnd';
import { unknownEnd } from '#/shared/requests/sendRequest';
import { close, closeAndTell, followOrder, lookOnce, nameOrder, underWay } from './followOrder';
import type { OrderKind, OrderOutcome } from './OrderKind';
import { findKept, forgetOrder, isOpen, type Order, openOrders, updateOrder } from './openOrders';

/** After this time without an answer, the app looks for the result itself. */
const LONGEST_SILENCE_MS = 60_000;

const stillLooking = () => ({ end: 'UNKNOWN' as const, message: i18n.t('news.stillLooking') });

/** The latest order under this name that has no end. */
const findSame = <Variables, Result>(kind: OrderKind<Variables, Result>, name: string) =>
  (openOrders.read() as Order<Variables>[]).findLast(
    (order) => order.kind === kind.name && nameOrder(kind, order) === name,
  );

/** Leaves news of an order that has no end yet, which stay until it has one. */
export function tellOfOpen<Variables, Result>(
  kind: OrderKind<Variables, Result>,
  variables: Variables,
) {
  const asker = getAsker();
  const name = nameOrder(kind, { variables, asker });
  const order = findSame(kind, name);
  if (order && isOpen(order)) {
    leaveNews(asker, describeEnd(kind.describe(variables), stillLooking()), name);
  }
}

/**
 * Tells that an order which was given up has worked after all, in place of sending it again. The
 * next try takes that back, as it does send something.
 */
function endLate<Variables, Result>(
  client: ApolloClient,
  kind: OrderKind<Variables, Result>,
  order: Order<Variables>,
  late: OrderOutcome<Result>,
) {
  // A colleague who has placed it hears of its end, too.
  const end = isHere(order.asker) ? close : closeAndTell;
  end(client, kind, order, late);
  const texts = [kind.describe(order.variables), i18n.t('news.cameLate')];
  const title = constructTranslatedSentence(i18n.t('news.unknown'), texts);
  leaveNews(getAsker(), { variant: 'positive', title }, nameOrder(kind, order));
  return late;
}

/** Reads which records there are, or returns the end of an order that must not be sent. */
async function readPresent<Variables, Result>(
  client: ApolloClient,
  kind: OrderKind<Variables, Result>,
  order: Order<Variables>,
  { givenUp, seen }: { givenUp?: Order<Variables>; seen?: string[] },
): Promise<string[] | OrderOutcome<Result>> {
  try {
    const late = givenUp && (await kind.find(client, givenUp));
    if (givenUp && late?.end === 'DONE') return endLate(client, kind, givenUp, late);
    const present = await kind.listPresent(client, order.variables);
    // Another tab may have taken the order for one that was never sent, and told so.
    if (!isHere(order.asker) || !findKept(order)) {
      return { end: 'NOT_DONE', message: i18n.t('common.somethingWentWrong') };
    }
    return seen && present.some((id) => !seen.includes(id))
      ? { end: 'NOT_DONE', message: i18n.t('news.outdated'), isOutdated: true }
      : present;
  } catch (error) {
    // A browser breaks off requests right before it closes the page. Then the order stays kept.
    await wait(0);
    const message = formatApolloError((error as Error).message);
    return { end: 'NOT_DONE', message, isSignedOut: await isSessionOver(error) };
  }
}

/** An error without a status may also come of work that was done, so the record has to confirm it. */
const isClear = (outcome: OrderOutcome) =>
  outcome.end === 'DONE' || (outcome.end === 'NOT_DONE' && !outcome.isVague);

async function send<Variables, Result>(
  client: ApolloClient,
  kind: OrderKind<Variables, Result>,
  order: Order<Variables>,
): Promise<OrderOutcome<Result>> {
  const answer = kind
    .send(client, order.variables)
    .catch(unknownEnd)
    .finally(() => underWay.delete(order.id));
  const outcome = await withTimeLimit(answer, LONGEST_SILENCE_MS).catch(unknownEnd);
  if (isClear(outcome)) {
    close(client, kind, order, outcome);
    return outcome;
  }

  updateOrder(order, { stage: 'LOST' });
  answer.then((late) => {
    if (isClear(late)) closeAndTell(client, kind, order, late);
  });
  const look = await lookOnce(client, kind, order);
  const end = look ? (look.found ?? outcome) : unknownEnd();
  // After a switch of merchant, the other one's record has been read.
  const isKnown = end.end !== 'UNKNOWN' && isHere(order.asker);
  if (isKnown && close(client, kind, order, end)) return end;
  followOrder(client, kind, { ...order, stage: 'LOST' });
  return stillLooking();
}

/**
 * Sends an order, and never twice. The existing records are read right before, so that none of them
 * is taken for its result; if that fails, nothing is sent. An order without a known result is
 * followed, and can't be repeated until then.
 *
 * `seen` are the ids that the user had in view when deciding. With any other among the existing
 * records nothing is sent either, because the user might decide otherwise now.
 */
export async function placeOrder<Variables, Result>(
  client: ApolloClient,
  kind: OrderKind<Variables, Result>,
  variables: Variables,
  seen?: string[],
): Promise<OrderOutcome<Result>> {
  const asker = getAsker();
  const newsId = nameOrder(kind, { variables, asker });
  const former = findSame(kind, newsId);
  if (former && isOpen(former)) return stillLooking();

  // Kept from the press on, since the app may be closed before the order has left.
  const id = `${Date.now()}-${drawRandomBits()}`;
  const order = { id, kind: kind.name, variables, asker, earlier: [], stage: 'UNSENT' as const };
  openOrders.change((orders) => [...orders, order]);
  underWay.add(id);
  dropNews(newsId);

  const present = await readPresent(client, kind, order, { givenUp: former, seen });
  let outcome: OrderOutcome<Result>;
  if (Array.isArray(present)) {
    if (former) forgetOrder(former);
    updateOrder(order, { earlier: present, stage: 'SENT' });
    outcome = await send(client, kind, order);
  } else {
    underWay.delete(id);
    forgetOrder(order);
    outcome = present;
  }
  return outcome.end === 'DONE' ? outcome : { ...outcome, newsId };
}
