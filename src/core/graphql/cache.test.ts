/*
 * Checks how the app's cache joins answers that arrive in pieces: pages of a list, and objects of
 * which each answer selects other fields. Two helpers write and read as the app's queries would,
 * openList for payment lists and openRecord for a single entity. Many tests prove that a field is
 * gone by reading it back: Apollo gives null when a selected field is missing from the cache. The
 * last test covers what is removed when the merchant changes.
 */
import { parse } from 'graphql';
import { expect, test } from 'vitest';
import { createCache } from './cache';
import { forgetMerchantAnswers } from './forgetMerchantAnswers';

const PAYMENTS = parse(`
  query payments($offset: Int, $status: String, $method: String, $limit: Int) {
    payments(offset: $offset, status: $status, method: $method, limit: $limit) {
      offset
      total
      payments {
        id
      }
    }
  }
`);

type Filter = { status?: string; method?: string; limit?: number };

/**
 * Gives a fresh cache with two shorthands: one writes a page of payments, the other reads the
 * joined list as a string of ids, such as "abcd".
 */
function openList() {
  const cache = createCache({ disableCustomMerge: false });
  return {
    cache,
    // The offset goes into the variables and into the page itself, as in a server's answer. The
    // filter is spread after the limit so that a test can replace the usual 20.
    receive(offset: number, ids: string[], filter: Filter = {}) {
      const rows = ids.map((id) => ({ __typename: 'Payment', id }));
      const page = { __typename: 'PaymentsResponse', offset, total: 60, payments: rows };
      cache.writeQuery({
        query: PAYMENTS,
        variables: { limit: 20, ...filter, offset },
        data: { payments: page },
      });
    },
    // Asks with offset 0 and still expects the later pages, so the offset must not be part of what
    // tells one stored list from another.
    read(filter: Filter = {}) {
      const variables = { limit: 20, ...filter, offset: 0 };
      const list = { query: PAYMENTS, variables };
      const data = cache.readQuery<{ payments: { payments: { id: string }[] } }>(list);
      // Screens watch the list instead of reading it once.
      expect(cache.diff({ ...list, optimistic: true }).result).toEqual(data);
      // Undefined means that the cache has no such list, while an empty list would give an empty
      // string.
      return data?.payments.payments.map(({ id }) => id).join('');
    },
  };
}

// Each case lists the pages as they arrive, with their offsets, and then the ids to be read.
// Offset 0 starts the list afresh, and an offset that has already been joined is ignored: "x" at
// 20 comes after the page at 40 and changes nothing.
test.each<[string, [number, string[]][], string]>([
  [
    'pages join in their order',
    [
      [0, ['a', 'b']],
      [20, ['c']],
      [40, ['d']],
    ],
    'abcd',
  ],
  [
    'a late repeat changes nothing',
    [
      [0, ['a']],
      [20, ['b']],
      [40, ['c']],
      [20, ['x']],
    ],
    'abc',
  ],
  [
    'a first page replaces them all',
    [
      [0, ['a']],
      [20, ['b']],
      [0, ['n']],
    ],
    'n',
  ],
  [
    'an empty page adds nothing',
    [
      [0, ['a']],
      [20, []],
    ],
    'a',
  ],
])('%s', (_, pages, rows) => {
  const list = openList();
  for (const [offset, ids] of pages) list.receive(offset, ids);
  expect(list.read()).toBe(rows);
});

test('a growing list has the cache remember each row once, and stays the same until it grows', () => {
  const { cache, receive } = openList();
  const list = { query: PAYMENTS, variables: { limit: 20, offset: 0 } };
  const pages = [0, 20, 40].map((offset) => {
    receive(offset, [`${offset}`]);
    return cache.readQuery(list);
  });
  // `toBe` compares identity: a repeated read has to return the very same object, so that a screen
  // can tell that nothing has changed.
  expect(cache.readQuery(list)).toBe(pages.at(-1));
  // The stored name may carry the arguments after the field's name, so it is found by its
  // beginning.
  const kept = Object.entries(cache.extract().ROOT_QUERY ?? {}).find(([name]) =>
    name.startsWith('payments'),
  );
  // Each page stays an array of its own, and they are joined on reading. Three pages of one row
  // are three arrays here, not one array of three.
  expect(kept?.[1]).toMatchObject({
    payments: [[{ __ref: 'Payment:0' }], [{ __ref: 'Payment:20' }], [{ __ref: 'Payment:40' }]],
  });
});

// Status, method and limit each have to separate the lists. If one were left out, the first page
// of the filtered list would replace "ab" with "c".
test.each<Filter>([{ status: 'FAILED' }, { method: 'CARD' }, { limit: 7 }])(
  'a list filtered by %j leaves the whole one as it is',
  (filter) => {
    const list = openList();
    list.receive(0, ['a', 'b']);
    list.receive(0, ['c'], filter);
    expect(list.read()).toBe('ab');
    expect(list.read(filter)).toBe('c');
  },
);

// Unlike payments, this field is a bare array without an offset in the data, so the position of a
// page can come only from the query's variables.
test("a settlement's payments grow page by page, apart from those that its details show", () => {
  const cache = createCache({ disableCustomMerge: false });
  const SOURCES = parse(`
    query sources($limit: Int, $offset: Int) {
      settlementById(id: 1) {
        id
        transactionSources(sourceType: "PAYMENT", limit: $limit, offset: $offset) {
          id
        }
      }
    }
  `);
  const receive = (offset: number, ids: string[], limit = 2) => {
    const transactionSources = ids.map((id) => ({ __typename: 'TransactionSourceExternal', id }));
    cache.writeQuery({
      query: SOURCES,
      variables: { limit, offset },
      data: { settlementById: { __typename: 'Settlement', id: '1', transactionSources } },
    });
  };
  const read = () =>
    cache
      .readQuery<{ settlementById: { transactionSources: { id: string }[] } }>({
        query: SOURCES,
        variables: { limit: 2, offset: 0 },
      })
      ?.settlementById.transactionSources.map(({ id }) => id)
      .join('');

  receive(0, ['a', 'b']);
  receive(2, ['c', 'd']);
  // The details ask with another limit. If both shared one list, this first page would cut it down
  // to "a".
  receive(0, ['a'], 4);
  // The same page once more, which must not append "cd" a second time.
  receive(2, ['c', 'd']);
  receive(4, []);
  expect(read()).toBe('abcd');
  receive(0, ['n']);
  expect(read()).toBe('n');
});

/** A merchant whose answers come one after the other, each with its own selection. */
function openRecord(typeName: string, config = { disableCustomMerge: false }) {
  // The config is passed on as the same object, so a test can change the switch after the cache
  // exists.
  const cache = createCache(config);
  const id = `${typeName}:1`;
  // The selection decides what is written and what is read, so a test can write some fields and
  // ask for others.
  const select = (selection: string) => parse(`fragment Fields on ${typeName} ${selection}`);
  return {
    receive: (selection: string, data: object) =>
      cache.writeFragment({
        id,
        fragment: select(selection),
        data: { __typename: typeName, ...data },
      }),
    read: (selection: string) => cache.readFragment({ id, fragment: select(selection) }),
  };
}

// Joining goes one level deep. `a` is kept although the second answer lacks it, but `b` is
// replaced as a whole: after { x: 1, y: 1 } and then { x: 2 }, `y` is gone.
test.each(['activation', 'business', 'configurations', 'contactPerson'])(
  "a merchant's %s keeps what a newer answer did not ask for, and takes nested objects whole",
  (field) => {
    const merchant = openRecord('Merchant');
    merchant.receive(`{ ${field} { a b { x y } } }`, { [field]: { a: 1, b: { x: 1, y: 1 } } });
    merchant.receive(`{ ${field} { b { x } } }`, { [field]: { b: { x: 2 } } });
    expect(merchant.read(`{ ${field} { a b { x } } }`)).toMatchObject({
      [field]: { a: 1, b: { x: 2 } },
    });
    expect(merchant.read(`{ ${field} { b { y } } }`)).toBeNull();
  },
);

// Null is an answer, not a missing field, so the merge must not bring the old status back.
test('what the server has emptied is empty', () => {
  const merchant = openRecord('Merchant');
  merchant.receive('{ activation { status } }', { activation: { status: 'ACTIVATED' } });
  merchant.receive('{ activation { status } }', { activation: null });
  expect(merchant.read('{ activation { status } }')).toMatchObject({ activation: null });
});

test('the merge of merchants can be switched while the app runs', () => {
  // Changed below, after the cache was made. The cache therefore has to look at the switch
  // whenever it merges, and not copy its value at the start.
  const config = { disableCustomMerge: false };
  const merchant = openRecord('Merchant', config);
  merchant.receive('{ business { a } }', { business: { __typename: 'Old', a: 1 } });
  config.disableCustomMerge = true;
  // The standard merge never joins objects of two types.
  merchant.receive('{ business { b } }', { business: { __typename: 'New', b: 1 } });
  expect(merchant.read('{ business { a } }')).toBeNull();
});

// The bank account goes deeper than the merchant's other objects: a new `value` for ifsc keeps its
// old `reasons`, and accountNumber survives without being asked for.
test("a merchant's bank account is joined down to the parts of its fields", () => {
  const merchant = openRecord('Merchant');
  merchant.receive('{ bank { ifsc { value reasons } accountNumber { value } } }', {
    bank: { ifsc: { value: 'OLD', reasons: [] }, accountNumber: { value: '1' } },
  });
  merchant.receive('{ bank { ifsc { value } } }', { bank: { ifsc: { value: 'NEW' } } });
  expect(
    merchant.read('{ bank { ifsc { value reasons } accountNumber { value } } }'),
  ).toMatchObject({ bank: { ifsc: { value: 'NEW', reasons: [] }, accountNumber: { value: '1' } } });
});

test.each(['Payment', 'PaymentLink', 'Settlement'])(
  'an amount of a %s keeps its currency’s name as long as the code stays, and nothing else',
  (typeName) => {
    const record = openRecord(typeName);
    // Wants the currency's name, which the shorter answers below leave out, so it gives null as
    // soon as the name has been dropped.
    const read = () => record.read('{ amount { fee sum { value currency { code name } } } }');
    const receive = (value: number, code: string) =>
      record.receive('{ amount { sum { value currency { code } } } }', {
        amount: { sum: { value, currency: { code } } },
      });
    record.receive('{ amount { fee sum { value text currency { code name } } } }', {
      amount: { fee: 2, sum: { value: 1, text: '1', currency: { code: 'INR', name: 'Rupee' } } },
    });
    receive(5, 'INR');
    expect(read()).toMatchObject({
      amount: { fee: 2, sum: { value: 5, currency: { code: 'INR', name: 'Rupee' } } },
    });
    // `text` described the old value of 1. Had it been kept beside the new value of 5, the two
    // would contradict each other.
    expect(record.read('{ amount { sum { text } } }')).toBeNull();
    // With another code the old name would be wrong: keeping it would call USD "Rupee".
    receive(5, 'USD');
    expect(read()).toBeNull();
  },
);

// The type name decides whether two methods are joined. Both cards are PaymentMethodCard, so last4
// stays even though the second answer has another network and no id.
test('a payment keeps what is known of its method while the method stays of one kind', () => {
  const payment = openRecord('Payment');
  const card = { __typename: 'PaymentMethodCard' };
  payment.receive('{ method { ... on PaymentMethodCard { id network last4 } } }', {
    method: { ...card, id: 'card_1', network: 'VISA', last4: '4242' },
  });
  payment.receive('{ method { ... on PaymentMethodCard { network } } }', {
    method: { ...card, network: 'RUPAY' },
  });
  expect(payment.read('{ method { ... on PaymentMethod { last4 } } }')).toMatchObject({
    method: { last4: '4242' },
  });
  payment.receive('{ method { ... on PaymentMethodWallet { wallet } } }', {
    method: { __typename: 'PaymentMethodWallet', wallet: 'PAY' },
  });
  // Selects on the wallet's type on purpose. A fragment for cards would not apply to a wallet and
  // be skipped, so its missing last4 would prove nothing.
  expect(payment.read('{ method { ... on PaymentMethodWallet { last4 } } }')).toBeNull();
});

// The whole list and the filtered one are stored apart, so both have to be removed. The user's
// answer belongs to no single merchant and has to stay readable.
test('a merchant left behind takes lists and overviews along, but not the user', () => {
  const { cache, receive, read } = openList();
  const USER = parse(`
    query {
      userById(id: 1) {
        id
      }
    }
  `);
  cache.writeQuery({ query: USER, data: { userById: { __typename: 'User', id: '1' } } });
  receive(0, ['a']);
  receive(0, ['b'], { status: 'FAILED' });

  forgetMerchantAnswers(cache);

  expect(read()).toBeUndefined();
  expect(read({ status: 'FAILED' })).toBeUndefined();
  expect(cache.readQuery({ query: USER })).not.toBeNull();
});
