import type { ApolloClient } from '@apollo/client';
import { LayoutAnimation } from 'react-native';
import { forgetMoneyAnswers } from '#/core/graphql/forgetMoneyAnswers';
import { PAYMENT_REFUND_MUTATION } from '#/features/paymentDetails/documents';
import { PAYMENT_BY_ID_QUERY, PAYMENT_CAPTURE_MUTATION } from '#/graphql/paymentDocuments';
import { sendRequest } from '#/shared/requests/sendRequest';
import { getEndOfDoubt, isCarriedOut, type MoneyOrder } from './moneyOrder';
import { dropOpenOrder, keepOpenOrder, readOpenOrder } from './openOrders';

export type OrderEnd = 'SUCCESS' | 'FAILURE';

/** Without an end, the order is under way. */
export type OrderState = { order: MoneyOrder; end?: OrderEnd };

const LOOK_INTERVAL_MS = 2000;
const LONG_WAIT_MS = 60_000;

/** Each payment's one order, whichever screen has placed it. */
const states = new Map<string, OrderState>();
/** Payments whose order is on show. */
const watched = new Set<string>();
const listeners = new Set<() => void>();

function announceChange() {
  LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  for (const listener of listeners) listener();
}

function setState(state: OrderState) {
  states.set(state.order.variables.id, state);
  announceChange();
  return state;
}

export function subscribeToOrders(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function getOrderState(paymentId: string) {
  return states.get(paymentId);
}

/** For whoever has told how it ended. An order that is under way stays. */
export function forgetOrder(paymentId: string) {
  if (!states.get(paymentId)?.end) return;
  states.delete(paymentId);
  announceChange();
}

/** For as long as a payment's order is on show; returns how to end that. */
export function watchOrder(paymentId: string) {
  watched.add(paymentId);
  return () => {
    watched.delete(paymentId);
    forgetOrder(paymentId);
  };
}

export function isOrderWatched(paymentId: string) {
  return watched.has(paymentId);
}

const wait = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

async function loadPayment(client: ApolloClient, id: string) {
  const { data } = await client.query({
    query: PAYMENT_BY_ID_QUERY,
    variables: { id },
    fetchPolicy: 'network-only',
  });
  return data?.paymentById;
}

/** Looks at the payment until it shows the order or until that can't come any more. */
async function findOutcome(client: ApolloClient, order: MoneyOrder) {
  const { id } = order.variables;
  for (;;) {
    const { doubtUntil = 0 } = (await readOpenOrder(id)) ?? {};
    const isLastLook = Date.now() >= doubtUntil;
    const payment = await loadPayment(client, id).catch(() => undefined);
    if (!payment) return 'UNKNOWN';
    if (isCarriedOut(order, payment)) return 'DONE';
    if (isLastLook) return 'NOT_DONE';
    await wait(LOOK_INTERVAL_MS);
  }
}

/** Settles an order that was sent before. While its end can't be known, the device keeps it. */
async function settle(client: ApolloClient, order: MoneyOrder) {
  const outcome = await findOutcome(client, order);
  if (outcome !== 'UNKNOWN') await dropOpenOrder(order.variables.id);
  return outcome;
}

function ask(client: ApolloClient, order: MoneyOrder) {
  return order.kind === 'capture'
    ? sendRequest(client, PAYMENT_CAPTURE_MUTATION, order.variables)
    : sendRequest(client, PAYMENT_REFUND_MUTATION, order.variables);
}

/** Ends only when the payment shows the order although its answer hasn't come. */
async function seeWithoutAnswer(client: ApolloClient, order: MoneyOrder) {
  await wait(LONG_WAIT_MS);
  const isOpen = await readOpenOrder(order.variables.id);
  const isDone = isOpen && (await findOutcome(client, order)) === 'DONE';
  return isDone ? { isSuccess: true as const } : new Promise<never>(() => {});
}

async function send(client: ApolloClient, order: MoneyOrder): Promise<OrderEnd> {
  const { id } = order.variables;
  const sentAt = Date.now();
  await keepOpenOrder(order, getEndOfDoubt(sentAt));
  const outcome = await Promise.race([ask(client, order), seeWithoutAnswer(client, order)]);
  if (outcome.isSuccess || outcome.answer) {
    await dropOpenOrder(id);
    // Whatever shows the payment shows it anew. That may fail: the outcome stands.
    loadPayment(client, id).catch(() => {});
    return outcome.isSuccess ? 'SUCCESS' : 'FAILURE';
  }
  const { isAnswered } = outcome;
  await keepOpenOrder(order, getEndOfDoubt(sentAt, { at: Date.now(), isAnswered }));
  return (await settle(client, order)) === 'DONE' ? 'SUCCESS' : 'FAILURE';
}

function finish(client: ApolloClient, state: Required<OrderState>) {
  // Also after a failure: the money may have moved although the answer was lost.
  forgetMoneyAnswers(client.cache);
  return setState(state);
}

/**
 * Moves money, once. A payment has one order at a time; a second one is passed over. One
 * that was sent before and may have been carried out is settled first, and if it was, it
 * stands for the new one. Answers how it ended.
 */
export async function placeOrder(client: ApolloClient, order: MoneyOrder) {
  const { id } = order.variables;
  const previous = getOrderState(id);
  if (previous && !previous.end) return undefined;
  setState({ order });

  const open = await readOpenOrder(id);
  const earlier = open?.order ?? (previous?.end === 'FAILURE' ? previous.order : undefined);
  if (earlier?.kind === order.kind) {
    const outcome = await settle(client, earlier);
    if (outcome === 'DONE') return finish(client, { order: earlier, end: 'SUCCESS' });
    if (outcome === 'UNKNOWN') return finish(client, { order, end: 'FAILURE' });
  }
  return finish(client, { order, end: await send(client, order) });
}

/** Finds out how an order ended that was under way when the app was closed. */
export async function resumeOrder(client: ApolloClient, order: MoneyOrder) {
  const { id } = order.variables;
  if (getOrderState(id)) return undefined;
  setState({ order });
  const outcome = await settle(client, order);
  const state = finish(client, { order, end: outcome === 'DONE' ? 'SUCCESS' : 'FAILURE' });
  if (outcome !== 'UNKNOWN') return state;
  // The next start or the next order asks again.
  forgetOrder(id);
  return undefined;
}
