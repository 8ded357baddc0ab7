import type { ApolloClient } from '@apollo/client';
import { readSessionHeaders } from '#/core/graphql/sessionHeaders';
import AuthStorage from '#/core/store/AuthStorage';
import { appStore } from '#/core/store/appStore';
import { withTimeLimit } from '#/core/timeLimit';
import { sendRequest, unknownEnd } from '#/shared/requests/sendRequest';
import { USER_LOGOUT_MUTATION } from './documents';
import { deregisterPushToken } from './pushToken';

/** After this the server counts as out of reach. */
const LONGEST_WAIT_MS = 15_000;

type OwedSignOut = {
  /** The headers that identify the session to be closed. */
  headers: Record<string, string>;
  hasAlerts: boolean;
};

/** The server has answered, and hasn't ended the session: a later try ends the alerts in it. */
const SESSION_LEFT_OPEN = { end: 'DONE', result: { isLoggedOut: false } } as const;

async function askServer(client: ApolloClient, owed: OwedSignOut, signal?: AbortSignal) {
  const context = { headers: owed.headers, fetchOptions: signal && { signal } };
  // The alerts have to end first, because the server refuses that without a session, and the next
  // user would see them.
  if (owed.hasAlerts) {
    const farewell = await deregisterPushToken(client, context);
    if (farewell?.end === 'UNKNOWN') return farewell;
    if (farewell?.end === 'NOT_DONE' && !farewell.isSignedOut) return SESSION_LEFT_OPEN;
  }
  return sendRequest(client, USER_LOGOUT_MUTATION, {}, { context });
}

/** Makes up for a sign-out that the server hasn't heard of. */
export async function settleSignOut(client: ApolloClient, signal?: AbortSignal) {
  const owed: OwedSignOut | null = JSON.parse(appStore.getString('OWED_SIGN_OUT') ?? 'null');
  if (!owed) return undefined;
  const answer = askServer(client, owed, signal);
  const outcome = await withTimeLimit(answer, LONGEST_WAIT_MS).catch(unknownEnd);
  const isPaid = outcome.end === 'DONE' ? outcome.result.isLoggedOut : outcome.isSignedOut;
  if (isPaid) await AuthStorage.removeItem('OWED_SIGN_OUT').catch(() => {});
  return outcome;
}

/**
 * Ends the device's alerts and then the session on the server. What hasn't reached the server is
 * stored, and sent later.
 */
export async function signOutAtServer(
  client: ApolloClient,
  { hasAlerts, signal }: { hasAlerts: boolean; signal: AbortSignal },
) {
  const headers = await readSessionHeaders().catch(() => ({}));
  const owed: OwedSignOut = { headers, hasAlerts };
  await AuthStorage.setItem('OWED_SIGN_OUT', JSON.stringify(owed)).catch(() => {});
  return settleSignOut(client, signal);
}
