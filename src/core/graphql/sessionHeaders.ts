import { ApolloLink } from '@apollo/client/link';
import { SetContextLink } from '@apollo/client/link/context';
import { tap } from 'rxjs';
import { noteServerTime } from '#/core/serverClock';
import AuthStorage from '#/core/store/AuthStorage';
import { leaveCookies, whenJarIsFree } from '#/core/store/cookieJar';
import { buildConfig } from '#/platform/buildConfig';
import { readSetCookie } from '#/platform/storage/cookies';
import { getChangeSignal, getSessionSignal } from './currentSession';

type HeaderValues = Record<string, string | undefined>;

export const MERCHANT_HEADER = 'x-dashboard-merchant-id';

function dropEmptyHeaders(headers: HeaderValues): Record<string, string> {
  return Object.fromEntries(
    Object.entries(headers).flatMap(([name, value]) => (value ? [[name, value]] : [])),
  );
}

/** What the server knows the session by, besides its cookies. */
export async function readSessionHeaders() {
  const [csrfToken, orgId, merchantId, userId] = await Promise.all([
    AuthStorage.getItem('CSRF_TOKEN'),
    AuthStorage.getItem('ORG_ID'),
    AuthStorage.getItem('MERCHANT_ID'),
    AuthStorage.getItem('USER_ID'),
    AuthStorage.clearExpiredCookies(),
  ]);
  return dropEmptyHeaders({
    'x-csrf-token': csrfToken,
    'x-org-id': orgId,
    [MERCHANT_HEADER]: merchantId,
    'x-dashboard-user-id': userId,
    'x-app-mode': buildConfig.APP_MODE,
  });
}

/**
 * Reads the session anew for each request: a change of user or merchant holds from the next one on.
 * A farewell brings the session that it closes.
 */
export const sessionHeadersLink = new SetContextLink(async (context, { operationType }) => {
  const { headers, isFarewell } = context;
  // A query is called back once its session ends, as its answer could bring the cookies back.
  const session = operationType === 'query' ? getSessionSignal() : getChangeSignal();
  const fetchOptions = { signal: session, ...context.fetchOptions };
  if (!isFarewell) await whenJarIsFree();
  // The link that sends it would only notice a signal that is given later.
  if (fetchOptions.signal?.aborted) throw new Error('The request was called back.');
  if (isFarewell) return {};
  try {
    return { fetchOptions, headers: { ...headers, ...(await readSessionHeaders()) } };
  } catch {
    // The server then answers as to a signed-out user.
    return { fetchOptions, headers };
  }
});

const ignoreFailure = () => {};

function keepSession(headers: Headers) {
  const cookies = readSetCookie(headers);
  const csrfToken = headers.get('x-csrf-token');
  // Cookies that can't be read leave the last ones in place.
  if (cookies) AuthStorage.setCookie(cookies).catch(ignoreFailure);
  if (csrfToken) AuthStorage.setItem('CSRF_TOKEN', csrfToken).catch(ignoreFailure);
}

/** Keeps the cookies and the token that an answer renews. */
export const sessionRenewalLink = new ApolloLink((operation, forward) => {
  const session = getSessionSignal();
  return forward(operation).pipe(
    tap(() => {
      const { response, isFarewell } = operation.getContext();
      if (!response) return;
      noteServerTime(response.headers.get('date'));
      if (isFarewell) return;
      if (!session.aborted) keepSession(response.headers);
      // By now the jar has the cookies of a session that has ended.
      else if (readSetCookie(response.headers)) leaveCookies().catch(ignoreFailure);
    }),
  );
});
