/*
 * Serves a merchant's payment page and takes the payment that its form posts back to the same
 * address. The path names the merchant, and the query may name a requested amount or a finished
 * payment. A receipt is looked for first, then the request is checked, and only a POST with a
 * payable amount pays. The answer to that is a redirect to the receipt, which the same function
 * then shows.
 */
import { sandboxSettings } from '../../scripts/sandboxSettings.mjs';
import { redeemOffer } from '../world/coupons';
import { receivePayment } from '../world/incomingPayments';
import { writeRupees } from '../world/money';
import { findByHandle, isPayable } from '../world/paymentHandles';
import type { MerchantRecord } from '../world/records';
import type { World } from '../world/world';
import { type Exchange, readText, sendHtml } from './http';
import { renderPage } from './page';

export const HANDLE_PAGES_PATH = `${sandboxSettings.EXPO_PUBLIC_PAYMENT_HANDLE_URL}/`;
const SITE = 'Tirrel';

const writeAmount = (amount: number) => `<strong>${writeRupees(amount)}</strong>`;

/**
 * The amount that the link asks for: `null` if the customer may choose, `undefined` if the link is
 * wrong.
 */
function readRequest(world: World, { id }: MerchantRecord, { searchParams }: URL) {
  const request = searchParams.get('amount');
  if (request === null) return null;
  const requested = world.requestedAmounts.get(request);
  // A request that belongs to another merchant counts as wrong, just like an unknown one, so a
  // link can't be carried over to a different handle.
  return requested?.merchantId === id ? requested.amount : undefined;
}

function renderForm(requested: number | null) {
  // Null leads to the field in which the customer enters rupees. A fixed amount has no field, so
  // the form then posts nothing but the press.
  const question = requested
    ? `<p>Asks you for ${writeAmount(requested)}.</p>`
    : `<label>Amount in rupees
        <input name="amount" type="number" inputmode="decimal" min="1" step="0.01" required autofocus>
      </label>`;
  // A second press must not pay twice.
  return `<form method="post" onsubmit="this.querySelector('button').disabled = true">
    ${question}<button>Pay</button>
  </form>`;
}

function pay(world: World, merchant: MerchantRecord, amount: number) {
  const transfer = {
    merchantId: merchant.id,
    amount,
    currency: 'INR',
    description: `Paid on ${SITE}`,
    notes: {},
    customer: { email: null, phone: '9876512345' },
    method: { __typename: 'PaymentMethodUPITransfer', vpa: 'ravi.kumar@okbank' },
  } as const;
  redeemOffer(merchant);
  return receivePayment(world, transfer, { isCaptured: true });
}

/** The page on which a merchant's customers pay, at the address that the merchant shares. */
export async function serveHandlePage({ request, response, url, world }: Exchange) {
  const handle = decodeURIComponent(url.pathname.slice(HANDLE_PAGES_PATH.length)).replace('@', '');
  const merchant = findByHandle(world, handle);
  const title = merchant?.name.display ?? 'Nobody is paid here';
  const show = (body: string) => sendHtml(response, renderPage({ site: SITE, title, body }));
  if (!merchant) return show('<p>Check the address of the link.</p>');

  // Both the payment and its merchant must match. A receipt of another merchant is ignored, and
  // the visitor goes on to the form.
  const receipt = world.payments.find(
    ({ id, merchantId }) => id === url.searchParams.get('receipt') && merchantId === merchant.id,
  );
  if (receipt) return show(`<p>You have paid ${writeAmount(receipt.amount)}. Thank you!</p>`);

  const requested = readRequest(world, merchant, url);
  // Compared strictly with undefined, because null is a valid answer here: the customer chooses.
  if (requested === undefined) return show('<p>This link is not valid. Ask for a new one.</p>');
  if (request.method !== 'POST') return show(renderForm(requested));

  const entered = new URLSearchParams(await readText(request)).get('amount');
  // A requested amount wins over whatever was posted. Otherwise rupees become hundredths: "1.15"
  // times 100 is slightly under 115 in floating point, and rounding makes it 115. A missing field
  // gives 0 and words give NaN, which isPayable has to judge.
  const amount = requested ?? Math.round(Number(entered) * 100);
  if (!isPayable(merchant, amount)) return show(renderForm(requested));
  const { id } = pay(world, merchant, amount);
  // Loading the receipt again pays nothing.
  response.writeHead(303, { Location: `${url.pathname}?receipt=${id}` }).end();
}
