/*
 * Formats the message of a refused sign-in once and gives the same text to analytics and to the
 * snackbar.
 */
import type { Tracker } from '#/core/analytics/createTracker';
import { formatApolloError } from '#/core/formats/text';
import { type LoginAttempt, trackLoginResult } from '#/features/auth/loginEvents';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

/** Tells the user and analytics why a sign-in was turned down. */
export function useLoginRefusal(track: Tracker, attempt: LoginAttempt) {
  const showFailure = useFailureSnackbar();
  return (message: string | null) => {
    // trackLoginResult takes an undefined errorMessage for a success, so a null message is turned
    // into a text first.
    const errorMessage = formatApolloError(message ?? '');
    trackLoginResult(track, { ...attempt, errorMessage });
    showFailure(errorMessage);
  };
}
