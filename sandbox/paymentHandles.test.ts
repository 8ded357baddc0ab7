import { expect, test } from 'vitest';
import { graphql } from '#/graphql/graphql';
import { PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

const CREATE = graphql(`
  mutation createHandle {
    merchantPaymentHandleCreate {
      ... on MerchantPaymentHandleCreateSuccessResponse {
        paymentHandle {
          paymentHandleSlug
        }
      }
    }
  }
`);
const RENAME = graphql(`
  mutation renameHandle($paymentHandleSlug: String!) {
    merchantPaymentHandleUpdate(paymentHandleSlug: $paymentHandleSlug) {
      ... on MerchantPaymentHandleUpdateSuccessResponse {
        paymentHandle {
          paymentHandleSlug
        }
      }
      ... on MerchantPaymentHandleUpdateFailureResponse {
        message
      }
    }
  }
`);
const CHECK = graphql(`
  query checkHandle($paymentHandleSlug: String!) {
    merchantPaymentHandleAvailability(paymentHandleSlug: $paymentHandleSlug) {
      ... on MerchantPaymentHandleAvailabilitySuccessResponse {
        isPaymentHandleAvailable
      }
      ... on MerchantPaymentHandleAvailabilityFailureResponse {
        success
      }
    }
    merchantPaymentHandleSuggestions(suggestionsCountInput: 4) {
      suggestions
    }
  }
`);

test('a handle belongs to one business and stays the same however often it is created', async () => {
  await client.signIn(demoSignIns.owner);
  const handle = {
    merchantPaymentHandleCreate: { paymentHandle: { paymentHandleSlug: '@lotusandloom' } },
  };
  expect((await client.ask(CREATE)).data).toEqual(handle);
  expect((await client.ask(CREATE)).data).toEqual(handle);

  const rename = async (paymentHandleSlug: string) =>
    (await client.ask(RENAME, { paymentHandleSlug })).data?.merchantPaymentHandleUpdate;
  expect(await rename('@MohansTeaHouse')).toEqual({ message: 'Somebody else has this name.' });
  expect(await rename('@a.b')).toEqual({ message: expect.stringContaining('4 to 30') });
  expect(await rename('@Asha-Weaves')).toEqual({
    paymentHandle: { paymentHandleSlug: '@Asha-Weaves' },
  });

  const check = async (paymentHandleSlug: string) => {
    const { data } = await client.ask(CHECK, { paymentHandleSlug });
    expect(data?.merchantPaymentHandleSuggestions.suggestions).toHaveLength(4);
    return data?.merchantPaymentHandleAvailability;
  };
  expect(await check('@asha-weaves')).toEqual({ isPaymentHandleAvailable: true });
  expect(await check('@crumbs')).toEqual({ isPaymentHandleAvailable: false });
  expect(await check('@lotusandloom')).toEqual({ isPaymentHandleAvailable: true });
  expect(await check('@abc')).toEqual({ success: false });
});

test('nobody without a part in selling, and no business that takes no payments, gets one', async () => {
  await client.signIn(demoSignIns.support);
  expect((await client.ask(CREATE)).data).toBeNull();
  await client.signIn(demoSignIns.newOwner);
  expect((await client.ask(CREATE)).data).toEqual({ merchantPaymentHandleCreate: {} });
});

test('who follows a shared link pays its amount, which only its own page takes', async () => {
  const REQUEST = graphql(`
    mutation requestAmount($value: MoneyValue!) {
      merchantPaymentHandleEncryptedAmount(amount: { value: $value, currency: { code: INR } }) {
        ... on MerchantPaymentHandleEncryptedAmountSuccessResponse {
          encryptedAmount
        }
      }
    }
  `);
  const request = async (value: number) => {
    const { data } = await client.ask(REQUEST, { value });
    const answer = data?.merchantPaymentHandleEncryptedAmount;
    return answer && 'encryptedAmount' in answer ? answer.encryptedAmount : undefined;
  };
  const readPaidAmount = async () => {
    const { data } = await client.ask(PAYMENTS_QUERY, { limit: 1, offset: 0 });
    return data?.payments.payments[0]?.amount.charged.value;
  };

  await client.signIn(demoSignIns.owner);
  for (const value of [99, 1998.9999999999998, 50_000_001]) {
    expect(await request(value)).toBeUndefined();
  }
  const encryptedAmount = await request(1999);
  expect(encryptedAmount).toMatch(/^[\w-]+$/);

  const address = `/tirrel.me/@LotusAndLoom?amount=${encryptedAmount}`;
  expect(await client.openPage(address)).toContain('₹19.99');
  expect(await client.openPage(address, { amount: '1' })).toContain('You have paid <strong>₹19.99');
  expect(await readPaidAmount()).toBe(1999);

  const elsewhere = address.replace('LotusAndLoom', 'crumbs');
  expect(await client.openPage(elsewhere, {})).toContain('not valid');
  expect(await client.openPage('/tirrel.me/@lotusandloom', { amount: '20.5' })).toContain('₹20.50');
  expect(await readPaidAmount()).toBe(2050);
});
