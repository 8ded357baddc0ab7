/*
 * Shows a list row that leads to the change of the login e-mail once a second factor is confirmed.
 * Pressing it starts the authentication for `EMAIL_UPDATE`; the outcome comes back through the
 * auth context, and an effect then replaces the screen and resets the authentication.
 */
import { useEffect, useEffectEvent } from 'react';
import { TwoFactorSetupBottomSheet } from '#/auth/stepUp/TwoFactorSetupBottomSheet';
import { useTwoFactorAuth } from '#/auth/stepUp/useTwoFactorAuth';
import { useAuthContext } from '#/bootstrap/AuthContext';
import RouteNames from '#/navigation/names/RouteNames';
import { useAppNavigation } from '#/navigation/useAppNavigation';
import { ActionListItem } from '#/quarl/ActionList';
import { ChevronRightIcon } from '#/quarl/icons/ChevronRight';

/** Holds the place of the settings' card that changes the login e-mail. */
export function EmailChangeStandIn() {
  const { replace } = useAppNavigation();
  const { twoFactorAuthenticated, twoFactorAuthRequestSource } = useAuthContext();
  const { startTwoFactorAuth, resetTwoFactorAuth, twoFactorSetupBottomsheetProps } =
    useTwoFactorAuth();
  // The source is compared as well, so an authentication begun for another purpose doesn't open
  // the e-mail change.
  const mayChangeEmail = twoFactorAuthenticated && twoFactorAuthRequestSource === 'EMAIL_UPDATE';

  // As an effect event it calls the functions of the latest render, while the effect depends on
  // `mayChangeEmail` alone.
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
