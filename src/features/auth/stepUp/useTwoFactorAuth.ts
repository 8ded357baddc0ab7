import { type TwoFactorAuthRequest, useAuthContext } from '#/features/auth/session/AuthContext';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { findStepUpRoute } from './findStepUpRoute';
import { useTwoFactorSetupSheet } from './useTwoFactorSetupSheet';
import { useTwoFactorUser } from './useTwoFactorUser';

/**
 * Stands before changes that only the account's owner may make. The screen that offers one
 * shows a `TwoFactorSetupBottomSheet` and calls `startTwoFactorAuth`. Once the user has proved
 * the second factor, `onPassed` replaces the route on top with the change. Each change asks anew.
 */
export function useTwoFactorAuth() {
  const { userData, setTwoFactorAuthRequest } = useAuthContext();
  const { isFocused, navigate } = useAppNavigation();
  const user = useTwoFactorUser();
  const setupSheet = useTwoFactorSetupSheet(user);

  async function startTwoFactorAuth(
    source: TwoFactorAuthRequest['source'],
    onPassed: TwoFactorAuthRequest['onPassed'],
  ) {
    setTwoFactorAuthRequest({ source, onPassed });
    const { isTwoFactorEnabled } = userData ?? (await user.reloadUser()) ?? {};
    if (!isFocused()) return;
    if (isTwoFactorEnabled) navigate(await findStepUpRoute());
    else setupSheet.open();
  }

  return {
    startTwoFactorAuth,
    twoFactorSetupBottomsheetProps: setupSheet.twoFactorSetupBottomsheetProps,
  };
}
