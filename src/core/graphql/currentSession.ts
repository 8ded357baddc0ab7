import { ApolloLink } from '@apollo/client/link';

/** The operations with which somebody begins to sign in. */
export const SIGN_INS = [
  'loginEmail',
  'loginOAuth',
  'loginOtpVerify',
  'accountVerify',
  'registerEmail',
  'registerOAuth',
  'registerMobileVerify',
];

let current = new AbortController();

/**
 * Aborted once somebody begins to sign in anew. Take it when asking the server: an answer
 * that comes after that is about a session that no longer counts.
 */
export function getSessionSignal() {
  return current.signal;
}

/** Somebody signs in anew, and the session before ends. */
export function beginSession() {
  current.abort();
  current = new AbortController();
  return current.signal;
}

export const signInLink = new ApolloLink((operation, forward) => {
  if (SIGN_INS.includes(operation.operationName ?? '')) beginSession();
  return forward(operation);
});
