import type { Tracker } from '#/core/analytics/createTracker';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import type { SignedInUser } from '#/features/auth/session/authAnswer';

type StepUpEnd = { end: 'DONE' } | { end: 'NOT_DONE' | 'UNKNOWN'; message: string };

/** What follows the second factor that was asked for once more: the change that waits for it. */
export function useStepUp(track: Tracker) {
  const { twoFactorAuthRequest, setUserData } = useAuthContext();
  return {
    onEnd(outcome: StepUpEnd) {
      const result =
        outcome.end === 'DONE'
          ? { status: 'success' }
          : { status: 'failure', errorMessage: outcome.message };
      track('2FA Login', 'Result', result);
    },
    onSuccess({ user }: { user: SignedInUser }) {
      setUserData(user);
      twoFactorAuthRequest?.onPassed();
    },
  };
}
