import { useMutation } from '@apollo/client/react';
import { createTracker } from '#/core/analytics/createTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { formatApolloError } from '#/core/formats/text';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import { useRefusalSnackbar } from '#/features/auth/stepUp/useRefusalSnackbar';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useNextStep } from '#/routes/useNextStep';
import { UPDATE_TWO_FACTOR_AUTH_MUTATION } from './documents';

/** Ends the set-up: switches two-factor authentication on for a user who has proved a factor. */
export function useTwoFactorAuthUpdate(screen: AppScreenName) {
  const { userData } = useAuthContext();
  const { isFocused } = useAppNavigation();
  const goOn = useNextStep();
  const showRefusal = useRefusalSnackbar();
  const [updateTwoFactorAuth, { loading }] = useMutation(UPDATE_TWO_FACTOR_AUTH_MUTATION);
  const track = createTracker(screen);

  function twoFactorAuthUpdate() {
    // Whoever has left the set-up meanwhile doesn't want it switched on.
    if (!isFocused()) return;
    updateTwoFactorAuth({
      variables: { isTwoFactorEnabled: true },
      // The answer doesn't say whose flag it is, and the user's record would stay as it was.
      update(cache, { data }) {
        if (!data || !('isTwoFactorEnabled' in data.twoFactorAuthUpdate)) return;
        const id = cache.identify({ __typename: 'User', id: userData?.id });
        cache.modify({ id, fields: { isTwoFactorEnabled: () => true } });
      },
      onCompleted: ({ twoFactorAuthUpdate: answer }) => {
        if (!('isTwoFactorEnabled' in answer)) return showRefusal(answer.message);
        track('Enable 2FA', 'Result', { status: 'success' });
        goOn(RouteNames.TWO_FACTOR_SETUP_SUCCESS);
      },
      onError: ({ message }) => {
        const errorMessage = formatApolloError(message);
        track('Enable 2FA', 'Result', { status: 'failure', errorMessage });
        showRefusal(message);
      },
    });
  }

  return { twoFactorAuthUpdate, isUpdating: loading };
}
