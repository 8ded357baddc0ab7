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
  client.watchQuery({ query: LINKS }).subscribe({ error: () => {} });
  const amount = { value: 100, currency: { code: 'INR' as const } };
  return sendRequest(
    client,
    CREATE_LINK,
    { amount },
    { pick: ({ paymentLink }) => paymentLink, reload: ['paymentLinks'] },
  );
}

test.each([
  [{ data: { paymentLinkCreate: { success: false, message: 'Too small' } } }, 'Too small'],
  [
    {
      data: { paymentLinkCreate: { __typename: 'LinkFailure', message: 'No', paymentLink: link } },
    },
    'No',
  ],
  [
    { data: { paymentLinkCreate: { success: true, message: 'Done', paymentLink: null } } },
    'Something went wrong',
  ],
  [{ data: { paymentLinkCreate: null } }, 'Something went wrong'],
  [{ data: null }, 'Something went wrong'],
  [{}, 'Something went wrong'],
  [{ errors: [{ message: 'GraphQL error: Not allowed' }] }, 'Not allowed'],
])('%j is a failure that reads "%s"', async (answer, message) => {
  expect(await createLink(of(answer))).toMatchObject({ isSuccess: false, message });
});

test('a lost answer is a failure; a list that then fails to reload is none', async () => {
  const lost = await createLink(throwError(() => new Error('The connection broke')));
  expect(lost).toMatchObject({ isSuccess: false, isAnswered: false });

  const data = { paymentLinkCreate: { success: true, message: null, paymentLink: link } };
  expect(await createLink(of({ data }))).toEqual({ isSuccess: true, result: link });
});

test('an answer that nothing may keep leaves no trace in the cache', async () => {
  const answer = {
    paymentLinkCreate: { __typename: 'PaymentLinkResponse', success: true, ...link },
  };
  const cache = new InMemoryCache();
  const client = new ApolloClient({ cache, link: new ApolloLink(() => of({ data: answer })) });
  const amount = { value: 100, currency: { code: 'INR' as const } };
  const outcome = await sendRequest(client, CREATE_LINK, { amount }, { fetchPolicy: 'no-cache' });
  expect(outcome).toMatchObject({ isSuccess: true, result: link });
  expect(cache.extract()).toEqual({});
});
