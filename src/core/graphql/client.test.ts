/*
 * Runs the GraphQL client against a test server and checks both what the server received and what
 * is left in the session store, the cache and the error reports. A test sets its answers by path,
 * lets the client ask, and then compares. An answer can be held back by an `after` promise, so
 * that the merchant or the session changes while the request is under way. The client, the store
 * and the server are shared by the tests and put back before each one, so every test signs in for
 * itself if it needs a session.
 */
import { parse } from 'graphql';
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { startPageServer } from '../../../tests/pageServer';

/**
 * The server has to run before the client's modules are loaded. Static imports would be evaluated
 * ahead of this line, which is why the modules below are imported with await.
 */
const server = await startPageServer();
const { default: GraphQLClient } = await import('./client');
const { beginSession, beginSignIn } = await import('./currentSession');
const { default: AuthStorage } = await import('#/core/store/AuthStorage');
const { default: AnalyticsTracker } = await import('#/core/analytics/AnalyticsTracker');
const { init } = await import('#/core/errors/ErrorReporter');
const { buildConfig } = await import('#/platform/buildConfig');

AnalyticsTracker.init({
  segmentApiKey: 'key',
  tanagerApiKey: 'key',
  tanagerApiUrl: buildConfig.TANAGER_API_URL,
  tanagerAppName: 'tolvane',
  segmentConfiguration: { debug: false, trackAppLifecycleEvents: false },
});
// Reports go to a path on the page's own origin, the same one that readReports looks at.
init({ dsn: `${location.origin}/collect/errors`, environment: 'test', version: '1' });

/**
 * It has no variables, so its answer has one place in the cache. Tests that ask repeatedly use
 * network-only, since the cache would otherwise answer the second time without a request.
 */
const BALANCE = parse(`
  query balance {
    balance
  }
`);

const CLOSE = parse(`
  mutation close {
    close
  }
`);

/**
 * The number serves as a mark: it shows which of several answers reached the caller.
 */
const answerOf = (balance: number) => ({ body: { data: { balance } } });

/**
 * Resolves to the error instead of rejecting, so a test can await the refusal and look at it. The
 * `data: null` beside the errors leaves no balance behind for a later query.
 */
function refuse(...errors: unknown[]) {
  server.answer('/graphql', { body: { data: null, errors } });
  return GraphQLClient.query({ query: BALANCE, fetchPolicy: 'network-only' }).catch(
    (error) => error,
  );
}

function readReports() {
  return server.received('/collect/errors').map(({ body }) => JSON.parse(body));
}

/**
 * One request can carry several events in its batch; they are flattened into one list in the order
 * of arrival.
 */
function readEvents() {
  return server.received('/collect/segment').flatMap(({ body }) => JSON.parse(body).batch);
}

async function signIn() {
  await AuthStorage.setItem('USER_ID', 'user-1');
  await AuthStorage.setItem('MERCHANT_ID', 'merchant-1');
  await AuthStorage.setItem('CSRF_TOKEN', 'token-1');
}

// Clearing the client's store also ends queries still in flight, among them those that a former
// test left without an answer. The balance of 1 holds until a test sets answers of its own.
beforeEach(async () => {
  localStorage.clear();
  await GraphQLClient.clearStore();
  server.forget();
  server.answer('/graphql', answerOf(1));
  server.answer('/session/expire', { body: {} });
  server.answer('/collect/segment', { body: {} });
});
afterAll(server.close);

test('a request carries the session as the store holds it at that moment', async () => {
  // Must go to the network: from the cache, the second call would send nothing and there would be
  // no second set of headers to compare.
  const ask = () => GraphQLClient.query({ query: BALANCE, fetchPolicy: 'network-only' });
  await ask();
  await signIn();
  await AuthStorage.setItem('ORG_ID', '');
  await ask();

  const [first, second] = server.received('/graphql').map(({ headers }) => headers);
  // Leaves out the headers that don't begin with x-, and the sorting below makes the order
  // irrelevant. Before signing in, no header about a user, merchant or token may be among them.
  const names = Object.keys(first ?? {}).filter((name) => name.startsWith('x-'));
  expect(names.sort()).toEqual(['x-app-mode', 'x-kestrane-app']);
  expect(second).toMatchObject({
    'x-dashboard-user-id': 'user-1',
    'x-dashboard-merchant-id': 'merchant-1',
    'x-csrf-token': 'token-1',
    'x-kestrane-app': 'true',
    'apollographql-client-name': 'quillmere',
  });
  expect(second).not.toHaveProperty('x-org-id');
});

test('an answer renews the cookies and the token; one without them leaves both', async () => {
  const expires = 'Fri, 01 Jan 2100 10:00:00 GMT';
  const headers = {
    'x-set-cookie': `session=a; expires=${expires}; path=/`,
    'x-csrf-token': 'token-2',
  };
  // The answers are given out in turn. The second has neither header, so the checks after both
  // requests show that the first one's cookie and token were not wiped.
  server.answer('/graphql', { ...answerOf(1), headers }, answerOf(2));
  await GraphQLClient.query({ query: BALANCE, fetchPolicy: 'network-only' });
  await GraphQLClient.query({ query: BALANCE, fetchPolicy: 'network-only' });

  // The cookie is given back without its expiry and path, which are for the store and not for the
  // server.
  expect(await AuthStorage.getCookie()).toBe('session=a');
  expect(await AuthStorage.getItem('CSRF_TOKEN')).toBe('token-2');
});

test('a request holds its document in one line, all variables, also undeclared ones, and no more', async () => {
  const REFUND = parse(`
    mutation refund($id: ID) {
      refund(id: $id)
    }
  `);
  server.answer('/graphql', { body: { data: { refund: true } } });
  // The mutation doesn't declare `speed`. Apollo's usual HTTP link would drop such a variable, and
  // the server would not learn of it.
  await GraphQLClient.mutate({ mutation: REFUND, variables: { id: '1', speed: 'optimum' } });
  const [request] = server.received('/graphql');
  // Compares the whole body, so any further field, such as Apollo's `extensions`, would fail the
  // test.
  expect(JSON.parse(request?.body ?? '')).toEqual({
    operationName: 'refund',
    query: 'mutation refund($id: ID) { refund(id: $id) }',
    variables: { id: '1', speed: 'optimum' },
  });
});

test('an empty answer to a mutation tells nothing', async () => {
  server.answer('/graphql', { body: { data: null } });
  // With neither data nor errors, nobody knows whether the change was made, so it must not pass as
  // done. The constant stands further down, but this runs only after the whole module has been
  // evaluated.
  await expect(GraphQLClient.mutate({ mutation: CLOSE })).rejects.toThrow(NO_ANSWER);
});

test('errors are read under any HTTP status, and name it', async () => {
  // The second entry is a bare text instead of an object. It has to come out as an error with that
  // text as its message, and both get the status 422 without losing an existing code.
  const errors = [{ message: 'Too much', extensions: { code: 'LIMIT' } }, 'In plain words'];
  server.answer('/graphql', { status: 422, body: { errors } });
  const failure = await GraphQLClient.mutate({ mutation: CLOSE }).catch((reason) => reason);
  const http = { status: 422 };
  expect(failure.errors).toEqual([
    { message: 'Too much', extensions: { code: 'LIMIT', http } },
    { message: 'In plain words', extensions: { http } },
  ]);
});

test('files travel beside the operation, and their places are marked', async () => {
  const UPLOAD = parse(`
    mutation upload($input: Input) {
      upload(input: $input)
    }
  `);
  server.answer('/graphql', { body: { data: { upload: true } } });
  // The data URIs carry the contents themselves, so the text after the comma is what the server
  // should find in the file.
  const picture = { uri: 'data:text/plain,picture', type: 'image/png', name: 'pan.png' };
  const deed = { uri: 'data:text/plain,deed', type: 'application/pdf', name: 'deed.pdf' };
  const variables = { input: { kind: 'PAN', files: [picture, deed] } };
  await GraphQLClient.mutate({ mutation: UPLOAD, variables });

  const [request] = server.received('/graphql');
  // The content type holds the boundary between the form's parts; without it the body can't be
  // split again.
  const headers = { 'content-type': request?.headers['content-type'] ?? '' };
  const sentForm = await new Response(request?.body, { headers }).formData();
  // The phones' types know only how to fill a form.
  const form = sentForm as unknown as Map<string, string | File>;
  expect(JSON.parse(String(form.get('operations')))).toMatchObject({
    operationName: 'upload',
    variables: { input: { kind: 'PAN', files: [null, null] } },
  });
  // The keys are the names of the form's file parts, the values the places where `operations` has
  // null. Part 1 therefore belongs at variables.input.files.1, which is the deed.
  expect(JSON.parse(String(form.get('map')))).toEqual({
    0: ['variables.input.files.0'],
    1: ['variables.input.files.1'],
  });
  const second = form.get('1') as File;
  expect([second.name, second.type, await second.text()]).toEqual([
    'deed.pdf',
    'application/pdf',
    'deed',
  ]);
});

test('an answer for the merchant left meanwhile is asked for again, also after the way back', async () => {
  await signIn();
  const switches = ['merchant-2', 'merchant-1'].map((merchantId) => {
    // The promise's executor runs at once, so by the time the object is returned `finish` is
    // already the real resolver.
    let finish = () => {};
    const after = new Promise<void>((resolve) => {
      finish = resolve;
    });
    return { merchantId, after, finish };
  });
  const lateAnswers = switches.map(({ after }, index) => ({ ...answerOf(index), after }));
  server.answer('/graphql', ...lateAnswers, answerOf(200));
  const asked = GraphQLClient.query({ query: BALANCE });
  // Each round waits for the request to be out, switches the merchant and only then lets the
  // answer go. Switching earlier would put the new merchant on the request itself, and answering
  // earlier would make the answer a valid one. Request 1 leaves as merchant-1 and returns to
  // merchant-2; request 2 leaves as merchant-2 and returns to merchant-1; request 3 finds no
  // switch, so its 200 is kept.
  for (const [index, { merchantId, finish }] of switches.entries()) {
    await vi.waitFor(() => expect(server.received('/graphql')).toHaveLength(index + 1));
    await AuthStorage.setItem('MERCHANT_ID', merchantId);
    finish();
  }

  expect((await asked).data).toEqual({ balance: 200 });
  const merchants = server
    .received('/graphql')
    .map(({ headers }) => headers['x-dashboard-merchant-id']);
  expect(merchants).toEqual(['merchant-1', 'merchant-2', 'merchant-1']);
});

test('what is asked twice at once is sent once, and anew for another merchant', async () => {
  await signIn();
  // Never resolves, so the first request stays in flight for the whole test.
  const after = new Promise(() => {});
  server.answer('/graphql', { ...answerOf(1), after }, answerOf(2));
  const ask = () => GraphQLClient.query({ query: BALANCE, fetchPolicy: 'network-only' });
  // The next test takes away what nobody will answer.
  for (const asked of [ask(), ask()]) asked.catch(() => {});
  await vi.waitFor(() => expect(server.received('/graphql')).toHaveLength(1));
  // The query is the same as the one in flight. If it were shared across merchants, the next line
  // would wait for an answer that never comes.
  await AuthStorage.setItem('MERCHANT_ID', 'merchant-2');
  expect((await ask()).data).toEqual({ balance: 2 });
});

test('what is asked after a change shares no answer from before it', async () => {
  const after = new Promise(() => {});
  const closed = { body: { data: { close: true } } };
  // In order: the query left hanging, the mutation, and the query asked after it. Joining the
  // first query would never yield the 2.
  server.answer('/graphql', { ...answerOf(1), after }, closed, answerOf(2));
  const ask = () => GraphQLClient.query({ query: BALANCE, fetchPolicy: 'network-only' });
  ask().catch(() => {});
  await vi.waitFor(() => expect(server.received('/graphql')).toHaveLength(1));
  await GraphQLClient.mutate({ mutation: CLOSE });
  expect((await ask()).data).toEqual({ balance: 2 });
});

test('a refused session signs out, tells about it, and restarts last', async () => {
  await signIn();
  const error = await refuse({ message: 'Session expired', extensions: { status: 401 } });
  expect(error.message).toBe('Session expired');
  // The restart comes last, so once it is seen the checks below need no waiting of their own.
  await vi.waitFor(() => expect(server.reload).toHaveBeenCalled());

  expect(await AuthStorage.getItem('USER_ID')).toBeUndefined();
  expect(await AuthStorage.getItem('MERCHANT_ID')).toBeUndefined();
  // The token outlasts the sign-out, unlike the user and the merchant.
  expect(await AuthStorage.getItem('CSRF_TOKEN')).toBe('token-1');
  expect(server.received('/session/expire')).toHaveLength(1);
  expect(readEvents()).toMatchObject([
    {
      event: 'Unauthorised Response Received',
      properties: { userId: 'user-1', operationName: 'balance', message: 'Session expired' },
    },
  ]);
  expect(readReports()).toMatchObject([
    { message: 'Unauthorized', tags: { module: 'errorLink', operationName: 'balance' } },
  ]);

  // The page isn't really replaced here, so the client has to go on working after the sign-out.
  server.answer('/graphql', answerOf(3));
  const { data } = await GraphQLClient.query({ query: BALANCE });
  expect(data).toEqual({ balance: 3 });
});

/**
 * Has a message but no list of GraphQL errors, so only the HTTP status tells of the refusal.
 */
const PLAIN_REFUSAL = { body: { message: 'Unauthorized' }, status: 401 };
const refusalBy = (extensions: object) => ({ body: { errors: [{ message: 'No', extensions }] } });
const checkedAs = (isAuthenticated: boolean) => ({
  body: { data: { userAuthentication: { isAuthenticated } } },
});

// Each row gives the refusal, the answer to the check of the session that follows, and whether the
// user is signed out. The refusal alone doesn't decide: a check that says false or is itself
// refused with 401 signs out, while true or a 502 leaves the session, as a failing server says
// nothing about it.
test.each([
  ['with its second status', refusalBy({ response: { status: 401 } }), checkedAs(false), true],
  ['by a passed-on answer', refusalBy({ response: { statusCode: 401 } }), checkedAs(false), true],
  ['as a text', refusalBy({ status: '401' }), checkedAs(false), true],
  ['by a code', refusalBy({ code: 'UNAUTHENTICATED' }), refusalBy({ status: 401 }), true],
  ['by the door', PLAIN_REFUSAL, PLAIN_REFUSAL, true],
  ['for another reason', PLAIN_REFUSAL, checkedAs(true), false],
  ['before the server falls silent', PLAIN_REFUSAL, { body: {}, status: 502 }, false],
])(
  'a request refused %s signs out if the session is refused as well',
  async (_, refusal, check, isSignedOut) => {
    await signIn();
    server.answer('/graphql', refusal, check);
    const ask = () =>
      GraphQLClient.query({ query: BALANCE, fetchPolicy: 'network-only' }).catch(() => {});
    await ask();
    // The first request is the query, the second the client's own check.
    await vi.waitFor(() => expect(server.received('/graphql')).toHaveLength(2));
    if (isSignedOut) return vi.waitFor(() => expect(server.reload).toHaveBeenCalledOnce());
    // By the time of this answer the one before has been dealt with.
    await ask();
    expect(await AuthStorage.getItem('USER_ID')).toBe('user-1');
  },
);

test('what the last session is still answered leaves the new one alone', async () => {
  const errors = [{ message: 'Session expired', extensions: { status: 401 } }];
  let answerLate = () => {};
  const after = new Promise<void>((resolve) => {
    answerLate = resolve;
  });
  server.answer('/graphql', { body: { errors }, headers: { 'x-csrf-token': 'old' }, after });
  const asked = GraphQLClient.query({ query: BALANCE }).catch(() => {});
  await vi.waitFor(() => expect(server.received('/graphql')).toHaveLength(1));
  // The new session begins while the old answer is still held back. That answer brings both a 401
  // and a token, and neither may touch what is stored from here on.
  beginSession();
  await signIn();
  await AuthStorage.setItem('CSRF_TOKEN', 'new');

  answerLate();
  await asked;
  expect(await AuthStorage.getItem('USER_ID')).toBe('user-1');
  expect(await AuthStorage.getItem('CSRF_TOKEN')).toBe('new');
  expect(server.received('/session/expire')).toHaveLength(0);
});

test('cookies that a change of the last session still brings are cleared before anything else', async () => {
  let answerLate = () => {};
  const after = new Promise<void>((resolve) => {
    answerLate = resolve;
  });
  const headers = { 'x-set-cookie': 'session=old; Max-Age=60' };
  server.answer('/graphql', { body: { data: { close: true } }, headers, after }, answerOf(1));
  const changed = GraphQLClient.mutate({ mutation: CLOSE });
  await vi.waitFor(() => expect(server.received('/graphql')).toHaveLength(1));
  beginSession();
  answerLate();
  await changed;
  // The late cookies don't cause a request by themselves; the clearing waits until the next
  // request is about to go out.
  expect(server.received('/session/expire')).toHaveLength(0);
  await GraphQLClient.query({ query: BALANCE, fetchPolicy: 'network-only' });
  expect(server.received('/session/expire')).toHaveLength(1);
  expect(await AuthStorage.getCookie()).toBeNull();
});

test('a change of the last session is called back before its cookies reach the next one', async () => {
  const headers = { 'x-set-cookie': 'session=old; Max-Age=60' };
  const after = new Promise(() => {});
  server.answer('/graphql', { body: { data: { close: true } }, headers, after });
  const changed = GraphQLClient.mutate({ mutation: CLOSE });
  await vi.waitFor(() => expect(server.received('/graphql')).toHaveLength(1));
  // Unlike the beginning of a session in the test before, the beginning of a sign-in gives up the
  // pending change. Its outcome is unknown, so it fails with the words for no answer.
  beginSignIn();
  await expect(changed).rejects.toThrow('We got no answer');
});

test('a server that falls silent does not keep a refused session on the screen', async () => {
  await signIn();
  // Only these two are faked, so that the limits pass at once while everything else keeps its real
  // course.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const after = new Promise(() => {});
  server.answer('/session/expire', { body: {}, after });
  server.answer('/collect/segment', { body: {}, after });
  await refuse({ message: 'Session expired', extensions: { status: 401 } });
  // The steps run one after the other, each with its own limit: 5 seconds for ending the session,
  // then 2 for the event. The restart may come only when both have run out, so it is ruled out
  // before each.
  for (const [path, limitMs] of [
    ['/session/expire', 5000],
    ['/collect/segment', 2000],
  ] as const) {
    await vi.waitFor(() => expect(server.received(path)).toHaveLength(1));
    expect(server.reload).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(limitMs);
  }
  vi.useRealTimers();
  expect(server.reload).toHaveBeenCalled();
});

test('a refusal with nobody signed in is only told about', async () => {
  // There is a merchant but no user, which counts as not signed in: the refusal is reported, but
  // nothing is removed and the page stays.
  await AuthStorage.setItem('MERCHANT_ID', 'merchant-1');
  await refuse({ message: 'Who are you?', extensions: { status: 401 } });
  await vi.waitFor(() => expect(readReports()).toHaveLength(1));
  expect(await AuthStorage.getItem('MERCHANT_ID')).toBe('merchant-1');
  expect(server.reload).not.toHaveBeenCalled();
});

const OFFLINE = 'You seem to be offline';
const FAILED = 'Something went wrong';
/**
 * For changes whose outcome is open. Calling them failed could lead a merchant to do the same
 * thing twice.
 */
const NO_ANSWER =
  'We got no answer, so this may be done or not. Please check before you try again.';
const breakConnection = async () => Promise.reject(new TypeError('Failed to fetch'));

// The last two columns are the words for a query and for a change. A query can simply be asked
// again, so it may say that it failed. A change may say so only when it surely wasn't made:
// offline from the start, or turned away with 413. The first two rows break in the same way and
// differ only in `onLine`.
test.each([
  ['a broken connection', true, breakConnection, OFFLINE, NO_ANSWER],
  ['no connection from the start', false, breakConnection, OFFLINE, OFFLINE],
  ['a gateway', true, async () => new Response('', { status: 502 }), FAILED, NO_ANSWER],
  ['a page', true, async () => new Response('<html>Please wait</html>'), FAILED, NO_ANSWER],
  ['a time-out', true, async () => new Response('', { status: 408 }), FAILED, NO_ANSWER],
  ['a no at the door', true, async () => new Response('', { status: 413 }), FAILED, FAILED],
  ['silence', true, async () => Promise.reject(new Error('Too long')), FAILED, NO_ANSWER],
])(
  '%s fails in words for a merchant, who is not told that a change has failed unless that is known',
  async (_case, onLine, answer, queryFailure, changeFailure) => {
    const CHANGE = parse('mutation change { change }');
    vi.stubGlobal('navigator', { onLine });
    // One answer is for the query and one for the change. Each call builds a new Response, as a
    // body can be read only once.
    vi.spyOn(globalThis, 'fetch').mockImplementationOnce(answer).mockImplementationOnce(answer);
    const asked = GraphQLClient.query({ query: BALANCE, fetchPolicy: 'network-only' });
    await expect(asked).rejects.toThrow(queryFailure);
    await expect(GraphQLClient.mutate({ mutation: CHANGE })).rejects.toThrow(changeFailure);
    vi.stubGlobal('navigator', { onLine: true });
  },
);

// The limit depends on the operation's name. Captures and refunds are still waited for after 61
// seconds, while the other operation has been given up by then.
test.each([
  ['payments', true],
  ['paymentCapture', false],
  ['paymentRefund', false],
])('an answer to %s that takes over a minute is given up: %s', async (name, isGivenUp) => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const fetch = vi.spyOn(globalThis, 'fetch').mockReturnValueOnce(new Promise(() => {}));
  const outcome = vi.fn();
  // Not awaited, because in two of the cases it doesn't settle. The spy records whether it failed.
  GraphQLClient.mutate({ mutation: parse(`mutation ${name} { done }`) }).catch(outcome);
  await vi.waitFor(() => expect(fetch).toHaveBeenCalled());
  await vi.advanceTimersByTimeAsync(61_000);
  vi.useRealTimers();
  expect(outcome).toHaveBeenCalledTimes(isGivenUp ? 1 : 0);
});

test('other errors are reported by what they say', async () => {
  // Four errors lead to three reports: the first two keep their words, and the last two leave a
  // single unknown error between them.
  await refuse({ message: 'Too late' }, 'In plain words', 4, { message: '' });
  await vi.waitFor(() => expect(readReports()).toHaveLength(3));
  expect(readReports().map(({ message }) => message)).toEqual([
    'Too late',
    'In plain words',
    'GQL<>Sentry: Unknown error',
  ]);
});

test('the trail in a report shows the requests without their secrets', async () => {
  const LOGIN = parse(`
    mutation loginEmail($email: String, $password: String) {
      loginEmail(email: $email, password: $password)
    }
  `);
  const variables = { email: 'asha@shop.in', password: 'open-sesame' };
  server.answer('/graphql', { body: { data: null, errors: [{ message: 'Wrong password' }] } });
  await GraphQLClient.mutate({ mutation: LOGIN, variables }).catch(() => {});
  // Waiting for the first report fixes the order, so that index 1 below is the later one, whose
  // trail reaches back to the login.
  await vi.waitFor(() => expect(readReports()).toHaveLength(1));
  await refuse({ message: 'Again' });
  await vi.waitFor(() => expect(readReports()).toHaveLength(2));

  const trail = JSON.stringify(readReports()[1].breadcrumbs);
  expect(trail).toContain('asha@shop.in');
  expect(trail).not.toContain('open-sesame');
});

test('a switch of merchant takes along what was answered about the former', async () => {
  await signIn();
  await GraphQLClient.query({ query: BALANCE });

  // Writing another item must leave the cache alone; only the change of merchant empties it, and
  // it has done so by the time setItem resolves.
  await AuthStorage.setItem('LAST_AUTHENTICATED_INTERACTION', 'now');
  expect(GraphQLClient.readQuery({ query: BALANCE })).toEqual({ balance: 1 });

  await AuthStorage.setItem('MERCHANT_ID', 'merchant-2');
  expect(GraphQLClient.readQuery({ query: BALANCE })).toBeNull();
});
