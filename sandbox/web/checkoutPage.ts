/*
 * Serves a checkout page and takes the payment that the page posts back. The page reads its order
 * from window.name and reports to its parent window, with a payment id or a wrapped reason for
 * failure. Only its pay button reaches the server, which looks up order and key, removes the order
 * and has payOrder make the payment.
 */
import { payOrder } from '../world/orders';
import { type Exchange, readText, sendHtml, sendJson } from './http';
import { renderPage } from './page';

/**
 * Whoever opens the page must put the order into window.name as JSON, since parsing it comes first
 * and no button works if that throws. Amounts count hundredths: 12345 in INR shows as ₹123.45.
 */
const SCRIPT = `
  const order = JSON.parse(window.name);
  const money = new Intl.NumberFormat('en-IN', { style: 'currency', currency: order.currency });
  const answer = (message) => parent.postMessage(message, '*');
  // On Android the checkout wraps its reasons like this.
  const fail = (description) => answer({ description: JSON.stringify({ error: { description } }) });

  document.querySelector('#amount').textContent = money.format(order.amount / 100);
  document.querySelector('#description').textContent = order.description;

  document.querySelector('#pay').addEventListener('click', async ({ target }) => {
    target.disabled = true;
    const body = JSON.stringify({
      orderId: order.order_id,
      key: order.key,
      isCapturedAtOnce: document.querySelector('#captured').checked,
    });
    const response = await fetch('/checkout/pay', { method: 'POST', body });
    const { paymentId, error } = await response.json();
    if (paymentId) answer({ kestrane_payment_id: paymentId });
    else fail(error);
  });
  document.querySelector('#fail').addEventListener('click', () => fail('The bank declined the payment'));
  const close = () => fail('Payment cancelled');
  document.querySelector('#close').addEventListener('click', close);
  addEventListener('keydown', ({ key }) => key === 'Escape' && close());
  document.querySelector('#pay').focus();
`;

/** Plays the company's own checkout, which runs on phones only. */
export function serveCheckout({ response }: Exchange) {
  const body = `
    <p><strong id="amount"></strong><br><span id="description"></span></p>
    <label><input id="captured" type="checkbox">
      The company captures the payment at once</label>
    <p class="buttons">
      <button id="pay">Pay</button>
      <button id="fail">Fail</button>
      <button id="close">Close</button>
    </p>
    <script>${SCRIPT}</script>`;
  sendHtml(response, renderPage({ site: 'Kestrane', title: 'Checkout', body }));
}

/**
 * The names must match the body that the page's script posts; the cast below checks nothing.
 */
type Order = { orderId: string; key: string; isCapturedAtOnce: boolean };

export async function payInCheckout({ request, response, world }: Exchange) {
  const { orderId, key, isCapturedAtOnce } = JSON.parse(await readText(request)) as Order;
  const order = world.orders.find(({ id }) => id === orderId);
  const merchant = world.merchants.find(({ id }) => id === order?.merchantId);
  // The key must belong to the order's own merchant and have no expiredAt. An unknown order gets
  // the same 400 as a bad key.
  if (!order || !merchant?.apiKeys.some(({ id, expiredAt }) => id === key && !expiredAt)) {
    return sendJson(response, { error: 'The order or the API key is not valid' }, 400);
  }
  // The order goes before it is paid, so a second request for it ends in the 400 above.
  world.orders = world.orders.filter(({ id }) => id !== orderId);
  sendJson(response, { paymentId: payOrder(world, order, isCapturedAtOnce).id });
}
