/*
 * Gives the set-up pages one function for the last request and a flag for its progress. When the
 * request is done, the cached user is updated, the result is tracked and the success page opens;
 * when it fails, a snackbar shows why. The caller passes its own screen, so the results are
 * tracked under the page where they happened.
 */
import { useApolloClient } from '@apollo/client/react';
import { createTracker } from '#/core/analytics/createTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { setUserFlag } from '#/core/user/setUserFlag';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import { TWO_FACTOR_AUTH_USER_QUERY } from '#/features/auth/stepUp/documents';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useNextStep } from '#/routes/useNextStep';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { UPDATE_TWO_FACTOR_AUTH_MUTATION } from './documents';

/** Ends the set-up: switches two-factor authentication on for a user who has proved a factor. */
export function useTwoFactorAuthUpdate(screen: AppScreenName) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { userData } = useAuthContext();
  const goOn = useNextStep();
  const showFailure = useFailureSnackbar();
  const track = createTracker(screen);

  const { send, isSending } = useRequest(UPDATE_TWO_FACTOR_AUTH_MUTATION, {
    subject: () => t('twoFactorAuth.headerTitle'),
    pick: () => true,
    async find() {
      const { data } = await client.query({
        query: TWO_FACTOR_AUTH_USER_QUERY,
        variables: { id: userData?.id ?? '' },
        fetchPolicy: 'network-only',
      });
      // False and an absent user both become null, so only a flag that is really on counts as
      // found.
      return data?.userById?.isTwoFactorEnabled || null;
    },
    // Tracks a success, or a failure for which there is no answer from the server. A refusal that
    // came with an answer isn't tracked here.
    onEnd(outcome) {
      if (outcome.end === 'DONE') {
        // The mutation returns no user id, so the cached user would otherwise keep the old flag.
        setUserFlag(client.cache, userData?.id ?? '', 'isTwoFactorEnabled');
        track('Enable 2FA', 'Result', { status: 'success' });
      } else if (!outcome.answer) {
        track('Enable 2FA', 'Result', { status: 'failure', errorMessage: outcome.message });
      }
    },
    onSuccess: () => goOn(RouteNames.TWO_FACTOR_SETUP_SUCCESS),
    onFailure: ({ message }) => showFailure(message),
  });

  return {
    twoFactorAuthUpdate: () => send({ isTwoFactorEnabled: true }),
    isUpdating: isSending,
  };
}
