let current = new AbortController();
let changes = new AbortController();

/**
 * Aborted once somebody begins to sign in or out. Take it when asking the server: an answer that
 * comes after that is about a session that no longer counts.
 */
export function getSessionSignal() {
  return current.signal;
}

/** The session before ends, and with it a sign-in that is still under way. */
export function beginSession() {
  current.abort();
  current = new AbortController();
  return current.signal;
}

/**
 * Aborted once the next sign-in begins. Until then a change may still be answered after a sign-out;
 * later, the cookies that its answer renews would take the place of the new session's.
 */
export function getChangeSignal() {
  return changes.signal;
}

/** Calls back what the session before still changes. */
export function beginSignIn() {
  changes.abort();
  changes = new AbortController();
  return beginSession();
}
