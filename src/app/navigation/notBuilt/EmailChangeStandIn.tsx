import { useEffect, useEffectEvent } from 'react';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import { TwoFactorSetupBottomSheet } from '#/features/auth/stepUp/TwoFactorSetupBottomSheet';
import { useTwoFactorAuth } from '#/features/auth/stepUp/useTwoFactorAuth';
import { ActionListItem } from '#/quarl/ActionList';
import { ChevronRightIcon } from '#/quarl/icons/ChevronRight';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Holds the place of the settings' card that changes the login e-mail. */
export function EmailChangeStandIn() {
  const { replace } = useAppNavigation();
  const { twoFactorAuthenticated, twoFactorAuthRequestSource } = useAuthContext();
  const { startTwoFactorAuth, resetTwoFactorAuth, twoFactorSetupBottomsheetProps } =
    useTwoFactorAuth();
  const mayChangeEmail = twoFactorAuthenticated && twoFactorAuthRequestSource === 'EMAIL_UPDATE';

  const openChange = useEffectEvent(() => {
    replace(RouteNames.EMAIL_UPDATE);
    resetTwoFactorAuth();
  });
  useEffect(() => {
    if (mayChangeEmail) openChange();
  }, [mayChangeEmail]);

  return (
    <>
      <ActionListItem
        title="Change login email"
        value={RouteNames.EMAIL_UPDATE}
        onClick={() => startTwoFactorAuth('EMAIL_UPDATE')}
        trailing={<ChevronRightIcon size="small" />}
      />
      <TwoFactorSetupBottomSheet {...twoFactorSetupBottomsheetProps} />
    </>
  );
}
