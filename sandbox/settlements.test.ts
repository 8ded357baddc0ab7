/*
 * Checks settlements against their own parts, the payments and the balance, and then who may see
 * them. askLedger fetches settlements, break-ups and transactions in one query for whoever is
 * signed in, so a test signs in before calling it. Amounts are compared with each other and not
 * with fixed figures, while a few counts, such as the sale with 120 payments, do depend on the
 * demo data.
 */
import { expect, test } from 'vitest';
import {
  SETTLEMENT_BY_ID_QUERY,
  SETTLEMENT_BY_UTR_QUERY,
  SETTLEMENTS_QUERY,
} from '#/features/settlements/documents';
import { graphql } from '#/graphql/graphql';
import { PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { demoSignIns } from './demoSignIns';
import { ONDREL } from './scenarios/organisations';
import { openTestClient } from './testClient';

const client = openTestClient();

/**
 * The default covers a settlement without a break-up, which then has to be worth 0.
 */
const sum = (amounts: number[] = []) => amounts.reduce((total, amount) => total + amount, 0);

/** All settlements, with the payments, refunds … in them. */
const LEDGER = graphql(`
  query ledger {
    settlements(limit: 200, offset: 0) {
      settlements {
        id
        utr
        status
        createdAt
        amount {
          settlement {
            value
            currency {
              code
            }
          }
        }
        breakUp {
          component
          transactionType
          count
          amount {
            value
          }
        }
        PAYMENT: transactionSources(limit: 200, offset: 0, sourceType: PAYMENT) {
          ...Source
        }
        REFUND: transactionSources(limit: 200, offset: 0, sourceType: REFUND) {
          ...Source
        }
        REVERSAL: transactionSources(limit: 200, offset: 0, sourceType: REVERSAL) {
          ...Source
        }
        TRANSFER: transactionSources(limit: 200, offset: 0, sourceType: TRANSFER) {
          ...Source
        }
        ADJUSTMENT: transactionSources(limit: 200, offset: 0, sourceType: ADJUSTMENT) {
          ...Source
        }
      }
    }
    settlementCycle {
      accountBalance {
        value
      }
    }
  }
  fragment Source on TransactionSource {
    id
    createdAt
    amount {
      value
    }
  }
`);

/**
 * The same words are the aliases in LEDGER and the components of the break-up, so a new kind needs
 * an alias there as well.
 */
const KINDS = ['PAYMENT', 'REFUND', 'REVERSAL', 'TRANSFER', 'ADJUSTMENT'] as const;

async function askLedger() {
  const { data, errors } = await client.ask(LEDGER);
  // Throws with the server's errors, so that a refusal is not taken for an empty ledger.
  if (!data) throw new Error(JSON.stringify(errors));
  return {
    settlements: data.settlements.settlements,
    balance: data.settlementCycle?.accountBalance?.value,
  };
}

test('a settlement is worth what it consists of, and no money goes out twice', async () => {
  await client.signIn(demoSignIns.owner);
  const { settlements } = await askLedger();
  // Without settlements the loop below would check nothing and pass.
  expect(settlements.length).toBeGreaterThan(45);
  const { data } = await client.ask(PAYMENTS_QUERY, { offset: 0, limit: 1000 });
  const knownIds = new Set(data?.payments.payments.map(({ id }) => id));
  const settledIds = new Set<string>();

  for (const settlement of settlements) {
    const { breakUp, amount, status, createdAt } = settlement;
    // The sign comes from the transaction type: a credit of 1000 and a debit of 200 net to 800.
    const net = breakUp?.map(
      (row) => (row.transactionType === 'CREDIT' ? 1 : -1) * row.amount.value,
    );
    expect(sum(net)).toBe(amount.settlement.value);
    expect(settlement.PAYMENT.filter(({ id }) => !knownIds.has(id))).toEqual([]);

    for (const kind of KINDS) {
      // A kind without a row in the break-up must have no transactions either: both count and sum
      // are then expected to be 0.
      const row = breakUp?.find(({ component }) => component === kind);
      const sources = settlement[kind];
      expect(sources).toHaveLength(row?.count ?? 0);
      expect(sum(sources.map((source) => source.amount.value))).toBe(row?.amount.value ?? 0);
      for (const source of sources) {
        expect(Date.parse(source.createdAt)).toBeLessThan(Date.parse(createdAt ?? ''));
        // Money of a failed settlement has not gone out, so its transactions may turn up again in
        // another one.
        if (status === 'FAILED') continue;
        expect(settledIds).not.toContain(source.id);
        settledIds.add(source.id);
      }
    }
  }
  const sale = settlements.find(({ PAYMENT }) => PAYMENT.length === 120);
  // Lists the kinds that the sale lacks. If no settlement has 120 payments, all five are listed
  // and the test fails.
  expect(KINDS.filter((kind) => !sale?.[kind].length)).toEqual([]);
});

test('what goes to the bank leaves the balance', async () => {
  const countMoney = async (scenario: string) => {
    await client.control('scenario', { scenario });
    await client.signIn(demoSignIns.owner);
    const { settlements, balance = 0 } = await askLedger();
    // Failed settlements are left out because their money did not reach the bank.
    const sentOut = settlements.filter(({ status }) => status !== 'FAILED');
    return { balance, settled: sum(sentOut.map(({ amount }) => amount.settlement.value)) };
  };
  const before = await countMoney('everyday');
  expect(before.balance).toBeGreaterThan(0);
  // If 300 lay in the balance and 1000 had been settled, the result must be 0 and 1300.
  expect(await countMoney('emptyBalance')).toEqual({
    balance: 0,
    settled: before.settled + before.balance,
  });
});

test('settlements are found by status and by the transfer that they share', async () => {
  await client.signIn(demoSignIns.owner);
  const { data } = await client.ask(SETTLEMENTS_QUERY, {
    offset: 0,
    limit: 20,
    status: ['FAILED'],
  });
  const statuses = data?.settlements.settlements.map(({ status }) => status);
  expect(new Set(statuses)).toEqual(new Set(['FAILED']));

  const { settlements } = await askLedger();
  const utrs = settlements.flatMap(({ utr }) => utr ?? []);
  // indexOf finds the first place, so only a repeated value differs from its own index: in A, B, A
  // it is the last A, with index 2 against 0.
  const utr = utrs.find((candidate, index) => utrs.indexOf(candidate) !== index) ?? '';
  const found = await client.ask(SETTLEMENT_BY_UTR_QUERY, { utr });
  expect(found.data?.settlementByUtr).toHaveLength(2);
  const unknown = await client.ask(SETTLEMENT_BY_UTR_QUERY, { utr: 'KESBN2' });
  expect(unknown.data?.settlementByUtr).toEqual([]);
});

test('each merchant sees settlements of their own, in their own currency', async () => {
  await client.signIn(demoSignIns.owner);
  // Taken while its own merchant is signed in. The next sign-in stays in the same world, so the id
  // still belongs to a settlement there.
  const id = (await askLedger()).settlements[0]?.id ?? '';

  await client.signIn(demoSignIns.ownerOfTwo);
  const ofAnother = await client.ask(SETTLEMENT_BY_ID_QUERY, { id });
  expect(ofAnother.errors?.[0]?.message).toBe('No db records found.');

  await client.signIn(demoSignIns.newOwner);
  expect((await askLedger()).settlements).toEqual([]);

  await client.signIn(demoSignIns.sellerApp);
  // Asked directly, because the errors are wanted here and askLedger does not return them.
  const { errors } = await client.ask(SETTLEMENTS_QUERY, { offset: 0, limit: 20 });
  expect(errors?.[0]?.message).toBe('Your role does not allow this.');

  // Set before signIn, so that the sign-in request carries it too.
  client.headers['x-org-id'] = ONDREL;
  await client.signIn(demoSignIns.malaysianOwner);
  const { settlements } = await askLedger();
  const currencies = settlements.map(({ amount }) => amount.settlement.currency.code);
  expect(new Set(currencies)).toEqual(new Set(['MYR']));
});
