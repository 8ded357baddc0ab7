const GRACE_PERIOD_MS = 60_000;

/**
 * Whether the last authenticated interaction is recent enough to skip the prompt.
 * An instant in the future isn't: setting the clock back must not open the lock.
 */
export function isWithinGracePeriod(lastInteraction: string | null | undefined, now: number) {
  const elapsed = now - Date.parse(lastInteraction ?? '');
  return elapsed >= 0 && elapsed < GRACE_PERIOD_MS;
}
