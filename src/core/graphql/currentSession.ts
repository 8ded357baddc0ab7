let current = new AbortController();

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
