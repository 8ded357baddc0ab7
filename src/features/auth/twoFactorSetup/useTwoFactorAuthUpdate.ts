import { useApolloClient } from '@apollo/client/react';
import { createTracker } from '#/core/analytics/createTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useNextStep } from '#/routes/useNextStep';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { UPDATE_TWO_FACTOR_AUTH_MUTATION } from './documents';

/** Ends the set-up: switches two-factor authentication on for a user who has proved a factor. */
export function useTwoFactorAuthUpdate(screen: AppScreenName) {
  const { t } = useTranslation();
  const { cache } = useApolloClient();
  const { userData } = useAuthContext();
  const goOn = useNextStep();
  const showFailure = useFailureSnackbar();
  const track = createTracker(screen);

  const { send, isSending } = useRequest(UPDATE_TWO_FACTOR_AUTH_MUTATION, {
    subject: () => t('twoFactorAuth.headerTitle'),
    onEnd(outcome) {
      if (outcome.end === 'DONE') {
        // The answer doesn't say whose flag it is, and the user's record would stay as it was.
        const id = cache.identify({ __typename: 'User', id: userData?.id });
        cache.modify({ id, fields: { isTwoFactorEnabled: () => true } });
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
