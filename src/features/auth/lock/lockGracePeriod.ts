const GRACE_PERIOD_MS = 60_000;

const startedAt = Date.now() - performance.now();

/** The time by a clock that nobody can set back while the app runs. */
export function getLockTime() {
  return Math.max(Date.now(), startedAt + performance.now());
}

/**
 * Whether the last authenticated interaction is recent enough to skip the prompt.
 * An instant in the future isn't: setting the clock back must not open the lock.
 */
export function isWithinGracePeriod(lastInteraction: string | null | undefined, now: number) {
  const elapsed = now - Date.parse(lastInteraction ?? '');
  return elapsed >= 0 && elapsed < GRACE_PERIOD_MS;
}
