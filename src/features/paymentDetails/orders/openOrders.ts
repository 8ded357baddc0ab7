import AuthStorage from '#/core/store/AuthStorage';
import type { MoneyOrder } from './moneyOrder';

/**
 * An order whose end isn't known yet. The device keeps it, since the app may be closed
 * meanwhile or be open in another tab, and would send the same money again.
 */
export type OpenOrder = { order: MoneyOrder; merchantId: string; doubtUntil: number };

/** By the payment's id. */
type OpenOrders = Partial<Record<string, OpenOrder>>;

async function readAll(): Promise<OpenOrders> {
  // What the store can't give it has reported.
  const text = await AuthStorage.getItem('OPEN_MONEY_ORDERS').catch(() => undefined);
  return JSON.parse(text ?? '{}');
}

let lastChange = Promise.resolve();

/** One after the other: each writes all orders. */
function change(edit: (orders: OpenOrders) => OpenOrders) {
  lastChange = lastChange.then(async () => {
    const text = JSON.stringify(edit(await readAll()));
    await AuthStorage.setItem('OPEN_MONEY_ORDERS', text).catch(() => {});
  });
  return lastChange;
}

const readMerchantId = async () =>
  (await AuthStorage.getItem('MERCHANT_ID').catch(() => undefined)) ?? '';

export async function readOpenOrder(paymentId: string) {
  return (await readAll())[paymentId];
}

export async function listOpenOrders() {
  const merchantId = await readMerchantId();
  return Object.values(await readAll()).flatMap((open) =>
    open?.merchantId === merchantId ? [open.order] : [],
  );
}

export async function keepOpenOrder(order: MoneyOrder, doubtUntil: number) {
  const merchantId = await readMerchantId();
  await change((orders) => ({
    ...orders,
    // The user may have turned to another merchant since it was sent.
    [order.variables.id]: { merchantId, ...orders[order.variables.id], order, doubtUntil },
  }));
}

/** One that ends while the user works for another merchant stays: they are told once they are back. */
export async function dropOpenOrder(paymentId: string) {
  const merchantId = await readMerchantId();
  await change(({ [paymentId]: open, ...others }) =>
    open && open.merchantId !== merchantId ? { ...others, [paymentId]: open } : others,
  );
}
