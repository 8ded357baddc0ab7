/*
 * Tests how sendRequest reads an answer, and that no other source file sends mutations.
 * `createLink` sends one mutation through a client whose link gives the wanted answer, while a
 * query on show fails each time it is loaded. So every case that reloads also proves that a broken
 * reload doesn't change the outcome. The table goes through refusals, answers that lack something,
 * and errors with or without a status or a bank code.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { type Observable, of, throwError } from 'rxjs';
import { expect, test } from 'vitest';
import { graphql } from '#/graphql/graphql';
import { sendRequest } from './sendRequest';

const CREATE_LINK = graphql(`
  mutation paymentLinkCreate($amount: MoneyInput!) {
    paymentLinkCreate(amount: $amount) {
      success
      message
      paymentLink {
        id
      }
    }
  }
`);

const LINKS = graphql(`
  query paymentLinks {
    paymentLinks(limit: 20, offset: 0) {
      limit
    }
  }
`);

const link = { id: 'plink_1' };

async function createLink(answer: Observable<object>) {
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(({ operationType }) =>
      operationType === 'mutation'
        ? (answer as Observable<ApolloLink.Result>)
        : throwError(() => new Error('The list is broken')),
    ),
  });
  // The subscription puts the query on show; without it reloadQueries would find nothing to load,
  // and the reload would go untested.
  client.watchQuery({ query: LINKS }).subscribe({ error: () => {} });
  const amount = { value: 100, currency: { code: 'INR' as const } };
  return sendRequest(
    client,
    CREATE_LINK,
    { amount },
    { pick: ({ paymentLink }) => paymentLink, reload: ['paymentLinks'] },
  );
}

/**
 * The wording of common.noAnswer, which takes the place of whatever the server said when the end
 * is open.
 */
const NO_ANSWER =
  'We got no answer, so this may be done or not. Please check before you try again.';

// Some rows pin down what comes first. A name with "Failure" is a no even with a record beside it,
// and success without the picked record is UNKNOWN. Status 500 leaves the end open for "Down", but
// not for "KC02: Wrong number", since a bank code outweighs the status. The field's name plays no
// part, so the loginEmail row is read like the others.
test.each([
  [
    { data: { paymentLinkCreate: { success: false, message: 'Too small' } } },
    'NOT_DONE',
    'Too small',
  ],
  [
    {
      data: { paymentLinkCreate: { __typename: 'LinkFailure', message: 'No', paymentLink: link } },
    },
    'NOT_DONE',
    'No',
  ],
  [
    { data: { paymentLinkCreate: { success: true, message: 'Done', paymentLink: null } } },
    'UNKNOWN',
    NO_ANSWER,
  ],
  [{ data: { paymentLinkCreate: null } }, 'UNKNOWN', NO_ANSWER],
  [{ data: null }, 'UNKNOWN', NO_ANSWER],
  [{}, 'UNKNOWN', NO_ANSWER],
  [
    { data: { loginEmail: { __typename: 'AuthUnauthenticated', message: 'No' } } },
    'NOT_DONE',
    'No',
  ],
  [{ errors: [{ message: 'GraphQL error: Not allowed' }] }, 'NOT_DONE', 'Not allowed'],
  [{ errors: [{ message: 'Down', extensions: { status: 500 } }] }, 'UNKNOWN', NO_ANSWER],
  [
    { errors: [{ message: 'KC02: Wrong number', extensions: { status: 500 } }] },
    'NOT_DONE',
    'Wrong number',
  ],
  [{ errors: [{ message: 'KC05: The account is blocked' }] }, 'NOT_DONE', 'The account is blocked'],
  [{ errors: [{ message: 'PENNY_TEST_FAILED: No match' }] }, 'NOT_DONE', 'No match'],
])('%j ends as %s and reads "%s"', async (answer, end, message) => {
  expect(await createLink(of(answer))).toMatchObject({ end, message });
});

test('a lost answer tells nothing; a list that then fails to reload is no failure', async () => {
  const lost = await createLink(throwError(() => new Error('The connection broke')));
  expect(lost).toMatchObject({ end: 'UNKNOWN' });

  const data = { paymentLinkCreate: { success: true, message: null, paymentLink: link } };
  expect(await createLink(of({ data }))).toEqual({ end: 'DONE', result: link });
});

test('an answer that nothing may keep leaves no trace in the cache', async () => {
  const answer = {
    paymentLinkCreate: { __typename: 'PaymentLinkResponse', success: true, ...link },
  };
  const cache = new InMemoryCache();
  const client = new ApolloClient({ cache, link: new ApolloLink(() => of({ data: answer })) });
  const amount = { value: 100, currency: { code: 'INR' as const } };
  // Without `pick` the result is the whole answer, hence the loose match on the id below.
  const outcome = await sendRequest(client, CREATE_LINK, { amount }, { fetchPolicy: 'no-cache' });
  expect(outcome).toMatchObject({ end: 'DONE', result: link });
  expect(cache.extract()).toEqual({});
});

test('a session that the server no longer knows is told from any other no', async () => {
  const answer = (status: number) => of({ errors: [{ message: 'No', extensions: { status } }] });
  // Both are a clear no; only 401 marks the session as over.
  expect(await createLink(answer(401))).toMatchObject({ end: 'NOT_DONE', isSignedOut: true });
  expect(await createLink(answer(403))).toMatchObject({ end: 'NOT_DONE', isSignedOut: false });
});

test('nothing else sends mutations', () => {
  const root = path.join(import.meta.dirname, '../..');
  // Tests are left out because this one names the forbidden words itself. `\bmutate\b` takes the
  // whole word only, so "mutation" in a file doesn't count.
  const senders = readdirSync(root, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.(test|screen|d))\.tsx?$/.test(file))
    .filter((file) => /useMutation|\bmutate\b/.test(readFileSync(path.join(root, file), 'utf8')));
  expect(senders).toEqual([path.join('shared', 'requests', 'sendRequest.ts')]);
});
