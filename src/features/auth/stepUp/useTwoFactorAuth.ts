import { useMutation } from '@apollo/client/react';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { formatApolloError } from '#/core/formats/text';
import { createTracker } from '#/features/auth/loginEvents';
import {
  type TwoFactorAuthRequestSource,
  useAuthContext,
} from '#/features/auth/session/AuthContext';
import { UPDATE_TWO_FACTOR_AUTH_MUTATION } from '#/features/auth/twoFactorSetup/documents';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { findStepUpRoute } from './findStepUpRoute';
import { useNextStep } from './useNextStep';
import { useRefusalSnackbar } from './useRefusalSnackbar';
import { useTwoFactorSetupSheet } from './useTwoFactorSetupSheet';
import { useTwoFactorUser } from './useTwoFactorUser';

/**
 * Stands before changes that only the account's owner may make. The screen that
 * offers one shows a `TwoFactorSetupBottomSheet`, calls `startTwoFactorAuth` and stays
 * mounted. Once the session context says `twoFactorAuthenticated` for its own source, it
 * replaces the route on top with the change and calls `resetTwoFactorAuth`.
 */
export function useTwoFactorAuth() {
  const { userData, ...authContext } = useAuthContext();
  const { navigate, isFocused } = useAppNavigation();
  const goOn = useNextStep();
  const showRefusal = useRefusalSnackbar();
  const twoFactorUser = useTwoFactorUser();
  const setupSheet = useTwoFactorSetupSheet(twoFactorUser);
  const [updateTwoFactorAuth, { loading: isUpdating }] = useMutation(
    UPDATE_TWO_FACTOR_AUTH_MUTATION,
  );

  async function startTwoFactorAuth(source: TwoFactorAuthRequestSource) {
    // A pass that was never used must not open this change unchecked.
    authContext.setTwoFactorAuthenticated(false);
    authContext.setTwoFactorAuthRequestSource(source);
    if (userData?.isTwoFactorEnabled) navigate(await findStepUpRoute());
    else setupSheet.open();
  }

  function resetTwoFactorAuth() {
    authContext.setTwoFactorAuthRequestSource(undefined);
    authContext.setTwoFactorAuthenticated(false);
  }

  function twoFactorAuthUpdate(screenName: AppScreenName) {
    // Whoever has left the set-up meanwhile doesn't want it switched on.
    if (!isFocused()) return;
    const track = createTracker(screenName);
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

  return {
    startTwoFactorAuth,
    resetTwoFactorAuth,
    twoFactorSetupBottomsheetProps: setupSheet.twoFactorSetupBottomsheetProps,
    twoFactorAuthUpdate,
    twoFactorAuthLoading: isUpdating || twoFactorUser.isLoadingUser,
  };
}
