import type { ApolloClient } from '@apollo/client';
import { readSessionHeaders } from '#/core/graphql/sessionHeaders';
import AuthStorage from '#/core/store/AuthStorage';
import { appStore } from '#/core/store/appStore';
import { leaveCookies } from '#/core/store/cookieJar';
import { openStoredList } from '#/core/store/storedList';
import { withTimeLimit } from '#/core/timeLimit';
import { isOffline } from '#/platform/device/connectivity';
import { bringCookies } from '#/platform/storage/cookies';
import { type RequestOptions, sendRequest, unknownEnd } from '#/shared/requests/sendRequest';
import { USER_LOGOUT_MUTATION } from './documents';
import { deregisterPushToken } from './pushToken';

/** After this the server counts as out of reach. */
const LONGEST_WAIT_MS = 8000;

/** What identifies a session that is still to be closed. */
type OwedSignOut = {
  headers: Record<string, string>;
  cookies: string;
  hasAlerts: boolean;
};

const owedSignOuts = openStoredList<OwedSignOut>('OWED_SIGN_OUTS', ['headers', 'cookies']);

type Travel = RequestOptions<unknown, unknown>['context'];

/**
 * Ends the device's alerts and then the session. The alerts come first, because the server refuses
 * that without a session, and the next user would see them.
 */
async function takeLeave(client: ApolloClient, owed: OwedSignOut, travel: Travel) {
  const context = {
    ...travel,
    headers: { ...owed.headers, ...travel?.headers },
    isFarewell: true as const,
  };
  const patiently = <Answer>(answer: Promise<Answer>) => withTimeLimit(answer, LONGEST_WAIT_MS);
  if (owed.hasAlerts) await patiently(deregisterPushToken(client, context)).catch(() => {});
  const canAnswer = !isOffline();
  const answer = sendRequest(client, USER_LOGOUT_MUTATION, {}, { context });
  const outcome = await patiently(answer).catch(unknownEnd);
  // A session that the server doesn't close when asked can't be closed by asking again.
  if (canAnswer && outcome.end !== 'UNKNOWN') {
    owedSignOuts.change((all) => all.filter(({ cookies }) => cookies !== owed.cookies));
  }
  return outcome;
}

/**
 * Makes up for the sign-outs that the server hasn't heard of. Each travels in its own session, so it
 * does nothing to whoever has signed in since; the device's alerts are theirs by then.
 */
export async function settleSignOuts(client: ApolloClient) {
  const isTaken = appStore.getString('USER_ID') !== undefined;
  await Promise.all(
    owedSignOuts.read().map((owed) => {
      const hasAlerts = owed.hasAlerts && !isTaken;
      return takeLeave(client, { ...owed, hasAlerts }, bringCookies(owed.cookies));
    }),
  );
}

/**
 * Tells the server that the user signs out. Until that has ended, nothing else travels with the
 * session; what hasn't reached the server is sent later.
 */
export async function signOutAtServer(
  client: ApolloClient,
  { hasAlerts, signal }: { hasAlerts: boolean; signal: AbortSignal },
) {
  const headers = await readSessionHeaders().catch(() => ({}));
  const cookies = await AuthStorage.getCookie().catch(() => null);
  const owed: OwedSignOut = { headers, cookies: cookies ?? '', hasAlerts };
  if (cookies) owedSignOuts.change((others) => [...others, owed]);
  const farewell = takeLeave(client, owed, { fetchOptions: { signal } });
  leaveCookies(farewell).catch(() => {});
  return farewell;
}
