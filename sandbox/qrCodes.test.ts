import { expect, test } from 'vitest';
import { graphql, type VariablesOf } from '#/graphql/graphql';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

const CREATE = graphql(`
  mutation createCode($usage: QRCodeUsageEnum!, $isFixedAmount: Boolean!, $amount: MoneyInput) {
    qrCodeCreate(type: UPI_QR, usage: $usage, isFixedAmount: $isFixedAmount, amount: $amount) {
      ... on QRCodeCreateSuccessResponse {
        qrCode {
          id
          imageURL
        }
      }
      ... on QRCodeCreateFailureResponse {
        message
      }
    }
  }
`);
const LIST = graphql(`
  query listCodes {
    qrCodes(limit: 7, offset: 0) {
      total
      qrCodes {
        id
        status
        paymentDetails {
          paymentAmount {
            value
          }
          paymentsReceivedCount
        }
      }
    }
  }
`);

const SHOP = graphql(`
  query showShop {
    merchantById(id: "LotusLoom00001") {
      logo
    }
  }
`);

async function create(variables: VariablesOf<typeof CREATE>) {
  const { data } = await client.ask(CREATE, variables);
  const answer = data?.qrCodeCreate;
  return answer && 'qrCode' in answer ? answer.qrCode : undefined;
}

async function list() {
  return (await client.ask(LIST)).data?.qrCodes;
}

test('a new code comes first in the list, with the amount that it asks for', async () => {
  await client.signIn(demoSignIns.owner);
  expect((await list())?.qrCodes.map(({ status }) => status)).toEqual([
    'ACTIVE',
    'CLOSED',
    'ACTIVE',
  ]);

  const amount = { value: 1999, currency: { code: 'INR' } } as const;
  const code = await create({ usage: 'SINGLE_USE', isFixedAmount: true, amount });
  expect((await list())?.qrCodes[0]).toEqual({
    id: code?.id,
    status: 'ACTIVE',
    paymentDetails: { paymentAmount: { value: 1999 }, paymentsReceivedCount: 0 },
  });
});

test('pictures are of a kind that phones show', async () => {
  await client.signIn(demoSignIns.owner);
  const code = await create({ usage: 'MULTIPLE_USE', isFixedAmount: false });
  const shop = (await client.ask(SHOP)).data?.merchantById;
  for (const address of [code?.imageURL, shop?.logo]) {
    expect(await client.openPage(address ?? '')).toMatch(/^.PNG\r\n/);
  }
});

test('nobody gets a code that cannot be paid, and no business sees another one’s', async () => {
  await client.signIn(demoSignIns.owner);
  expect(await create({ usage: 'SINGLE_USE', isFixedAmount: true })).toBeUndefined();
  await client.signIn(demoSignIns.finance);
  expect(await create({ usage: 'MULTIPLE_USE', isFixedAmount: false })).toBeUndefined();
  await client.signIn(demoSignIns.newOwner);
  expect(await create({ usage: 'MULTIPLE_USE', isFixedAmount: false })).toBeUndefined();
  await client.signIn(demoSignIns.justActivated);
  expect(await list()).toEqual({ total: 0, qrCodes: [] });
});
