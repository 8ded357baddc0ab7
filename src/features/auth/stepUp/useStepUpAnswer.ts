import type { Tracker } from '#/core/analytics/createTracker';
import { formatApolloError } from '#/core/formats/text';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import type { AuthAnswer } from '#/features/auth/session/authAnswer';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

/** Takes the answer to a second factor that was asked for once more. */
export function useStepUpAnswer(track: Tracker) {
  const { isFocused } = useAppNavigation();
  const { twoFactorAuthRequest, setUserData } = useAuthContext();
  const showFailure = useFailureSnackbar();

  function handleAnswer(answer: AuthAnswer) {
    if (answer.__typename !== 'AuthUser') {
      handleRefusal(answer.message);
      return;
    }
    track('2FA Login', 'Result', { status: 'success' });
    // Whoever has left the step no longer asks for the change, and may ask for another by now.
    if (!isFocused()) return;
    setUserData(answer.user);
    twoFactorAuthRequest?.onPassed();
  }

  function handleRefusal(message: string | null) {
    const errorMessage = formatApolloError(message ?? '');
    track('2FA Login', 'Result', { status: 'failure', errorMessage });
    showFailure(errorMessage);
  }

  return { handleAnswer, handleRefusal };
}
