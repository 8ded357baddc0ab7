import { sandboxSettings } from '../../scripts/sandboxSettings.mjs';
import { isActive } from './activation';
import type { MerchantRecord } from './records';
import type { WorldData } from './world';

type Merchants = Pick<WorldData, 'merchants'>;

const HANDLE_DOMAIN = sandboxSettings.EXPO_PUBLIC_PAYMENT_HANDLE_DOMAIN;
const SHORTEST = 4;
const LONGEST = 30;
const LEAST_PAYMENT = 100;

export function isHandle(text: string) {
  return /^[A-Za-z0-9-]+$/.test(text) && text.length >= SHORTEST && text.length <= LONGEST;
}

/** Payment handles only take rupees, so only Indian merchants have one. */
export function mayHaveHandle(merchant: MerchantRecord) {
  return isActive(merchant) && merchant.country === 'IN';
}

/** Whether a customer can pay this amount at once on the merchant's page. */
export function isPayable({ domesticLimit }: MerchantRecord, amount: number) {
  return amount >= LEAST_PAYMENT && amount <= domesticLimit;
}

export function describeHandle({ id, name, paymentHandle }: MerchantRecord) {
  return {
    title: name.display,
    paymentHandleSlug: paymentHandle && `@${paymentHandle}`,
    url: paymentHandle && `https://${HANDLE_DOMAIN}/@${paymentHandle}`,
    paymentPageId: paymentHandle && `pl_${id}`,
  };
}

export function findByHandle({ merchants }: Merchants, handle: string) {
  return merchants.find(
    ({ paymentHandle }) => paymentHandle?.toLowerCase() === handle.toLowerCase(),
  );
}

/** Leaves room for an ending such as "-store". */
export function createHandle(name: string | null) {
  const letters = (name ?? '')
    .toLowerCase()
    .replaceAll('&', 'and')
    .replaceAll(/[^a-z0-9]/g, '');
  return letters.slice(0, LONGEST - 6) || 'myshop';
}

/** Handles that go with the shop's name and that nobody has yet. */
export function suggestHandles(world: Merchants, { name }: MerchantRecord, count: number) {
  const handle = createHandle(name.display);
  const endings = ['', '-shop', '-store', '-india', '-pay'];
  const numbers = Array.from({ length: count + world.merchants.length }, (_, index) => index + 1);
  return [...endings, ...numbers]
    .map((ending) => `${handle}${ending}`)
    .filter((suggestion) => isHandle(suggestion) && !findByHandle(world, suggestion))
    .slice(0, count);
}

/** Creates a payment handle for a merchant who can take payments and has none yet. */
export function giveHandle(world: Merchants, merchant: MerchantRecord) {
  if (mayHaveHandle(merchant))
    merchant.paymentHandle ??= suggestHandles(world, merchant, 1)[0] ?? null;
}
