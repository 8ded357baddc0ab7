import { expect, test } from 'vitest';
import {
  PAYMENT_LINK_BY_ID,
  PAYMENT_LINK_CANCEL,
  PAYMENT_LINK_CREATE,
  PAYMENT_LINK_NOTIFY,
  PAYMENT_LINKS_BY_NOTES_QUERY,
} from '#/features/paymentLinks/documents';
import type { VariablesOf } from '#/graphql/graphql';
import { demoSignIns } from './demoSignIns';
import { ONDREL } from './scenarios/organisations';
import { openTestClient } from './testClient';

const client = openTestClient();

type LinkFilters = Partial<VariablesOf<typeof PAYMENT_LINKS_BY_NOTES_QUERY>>;

async function askLinks(filters: LinkFilters = {}) {
  const page = { offset: 0, limit: 100, ...filters };
  const { data } = await client.ask(PAYMENT_LINKS_BY_NOTES_QUERY, page);
  return data?.paymentLinks.paymentLinks ?? [];
}

async function askLink(id: string) {
  const { data } = await client.ask(PAYMENT_LINK_BY_ID, { id, fetchPaymentDetails: true });
  if (!data?.paymentLinkById) throw new Error(`There is no payment link ${id}.`);
  return data.paymentLinkById;
}

const RUPEES: VariablesOf<typeof PAYMENT_LINK_CREATE> = {
  amount: { value: 1999, currency: { code: 'INR' } },
  customer: { email: 'Zoya@mail.example', phone: { number: '9876512399' } },
  notifyBy: { sms: true, email: false },
  notes: { order_id: 'Z-1' },
};

async function createLink(changes: Partial<typeof RUPEES> = {}) {
  const { data } = await client.ask(PAYMENT_LINK_CREATE, { ...RUPEES, ...changes });
  return data?.paymentLinkCreate;
}

test('what was paid through a link are payments, and its status and amounts follow', async () => {
  await client.signIn(demoSignIns.owner);
  const rows = await askLinks();
  expect(rows.length).toBeGreaterThan(45);
  const links = await Promise.all(rows.map(({ id }) => askLink(id)));
  expect(new Set(links.map(({ status }) => status)).size).toBe(6);

  for (const { status, amount, payments } of links) {
    const charged = (payments ?? []).map((payment) => payment.amount.charged.value);
    const paid = charged.reduce((total, value) => total + value, 0);
    expect(amount.paid?.value).toBe(paid);
    expect((amount.due?.value ?? 0) + paid).toBe(amount.generated.value);
    expect(status === 'PAID').toBe(amount.due?.value === 0);
  }
});

test('customers live where the shop is, whatever currency they pay in', async () => {
  client.headers['x-org-id'] = ONDREL;
  await client.signIn(demoSignIns.malaysianOwner);
  const links = await Promise.all((await askLinks()).map(({ id }) => askLink(id)));
  const currencies = links.map(({ amount }) => amount.generated.currency.code);
  expect(new Set(currencies)).toEqual(new Set(['MYR', 'USD']));
  const countryCodes = links.flatMap(({ customer }) => customer?.phone?.countryCode ?? []);
  expect(new Set(countryCodes)).toEqual(new Set(['60']));
});

test('a new link stands first, is found by all that it says, and goes out as asked', async () => {
  await client.signIn(demoSignIns.owner);
  const answer = await createLink();
  const id = answer?.paymentLink?.id ?? '';
  expect(answer).toMatchObject({ success: true, paymentLink: { status: 'CREATED' } });
  expect((await askLinks())[0]?.id).toBe(id);

  const searches: LinkFilters[] = [
    { customer: { phone: { number: '9876512399' } } },
    { customer: { email: 'zoya@mail.example' } },
    { notes: 'Z-1' },
  ];
  for (const search of searches) {
    expect((await askLinks(search)).map((link) => link.id)).toEqual([id]);
  }

  await client.ask(PAYMENT_LINK_NOTIFY, { id, medium: 'EMAIL' });
  const { messages } = await client.control<{ messages: { to: string; text: string }[] }>(
    'received',
  );
  const { url } = await askLink(id);
  expect(messages.filter(({ text }) => text.includes(url)).map(({ to }) => to)).toEqual([
    '9876512399',
    'zoya@mail.example',
  ]);
});

test('a cancelled link stays cancelled, and nobody is asked to pay it', async () => {
  await client.signIn(demoSignIns.owner);
  const id = (await createLink())?.paymentLink?.id ?? '';
  const cancel = () => client.ask(PAYMENT_LINK_CANCEL, { id });
  expect((await cancel()).data?.paymentLinkCancel.success).toBe(true);
  expect(await askLink(id)).toMatchObject({
    status: 'CANCELLED',
    dates: { cancelledAt: expect.any(String) },
  });
  expect((await cancel()).data?.paymentLinkCancel.success).toBe(false);
  const sent = await client.ask(PAYMENT_LINK_NOTIFY, { id, medium: 'SMS' });
  expect(sent.data?.paymentLinkNotify.success).toBe(false);
});

test.each<Partial<typeof RUPEES>>([
  { amount: { value: 0, currency: { code: 'INR' } } },
  { expireBy: new Date(0).toISOString() },
  { customer: { email: 'zoya' } },
  { customer: {}, notifyBy: { sms: true } },
])('no link comes of %j', async (changes) => {
  await client.signIn(demoSignIns.owner);
  const before = await askLinks();
  expect(await createLink(changes)).toMatchObject({ success: false, paymentLink: null });
  expect(await askLinks()).toEqual(before);
});

test('a seller makes links but sees no payments, and support only looks', async () => {
  await client.signIn(demoSignIns.sellerApp);
  const id = (await createLink())?.paymentLink?.id ?? '';
  const withPayments = await client.ask(PAYMENT_LINK_BY_ID, { id, fetchPaymentDetails: true });
  expect(withPayments.errors?.[0]?.message).toBe('Your role does not allow this.');
  const without = await client.ask(PAYMENT_LINK_BY_ID, { id, fetchPaymentDetails: false });
  expect(without.data?.paymentLinkById?.user?.name).toBe('Priya');

  await client.signIn(demoSignIns.support);
  expect((await askLinks())[0]?.id).toBe(id);
  for (const refused of [
    await client.ask(PAYMENT_LINK_CREATE, RUPEES),
    await client.ask(PAYMENT_LINK_CANCEL, { id }),
    await client.ask(PAYMENT_LINK_NOTIFY, { id, medium: 'SMS' }),
  ]) {
    expect(refused.errors?.[0]?.message).toBe('Your role does not allow this.');
  }

  await client.signIn(demoSignIns.ownerOfTwo);
  const ofAnother = await client.ask(PAYMENT_LINK_BY_ID, { id, fetchPaymentDetails: false });
  expect(ofAnother).toEqual({ data: { paymentLinkById: null } });
});
