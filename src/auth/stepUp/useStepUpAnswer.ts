import type { AuthAnswer } from '#/auth/authAnswer';
import type { Tracker } from '#/auth/loginEvents';
import { useFailureSnackbar } from '#/auth/useFailureSnackbar';
import { useAuthContext } from '#/bootstrap/AuthContext';
import { formatApolloError } from '#/core/formats/text';
import { useAppNavigation } from '#/navigation/useAppNavigation';

/** Takes the answer to a second factor that was asked for once more. */
export function useStepUpAnswer(track: Tracker) {
  const { isFocused } = useAppNavigation();
  const { setTwoFactorAuthenticated, setUserData } = useAuthContext();
  const showFailure = useFailureSnackbar();

  function handleAnswer(answer: AuthAnswer) {
    if (answer.__typename !== 'AuthUser') {
      handleRefusal(answer.message);
      return;
    }
    track('2FA Login', 'Result', { status: 'success' });
    // Whoever has left the step no longer asks for the change, and may ask for another by now.
    if (!isFocused()) return;
    setTwoFactorAuthenticated(true);
    setUserData(answer.user);
  }

  function handleRefusal(message: string | null) {
    const errorMessage = formatApolloError(message ?? '');
    track('2FA Login', 'Result', { status: 'failure', errorMessage });
    showFailure(errorMessage);
  }

  return { handleAnswer, handleRefusal };
}
