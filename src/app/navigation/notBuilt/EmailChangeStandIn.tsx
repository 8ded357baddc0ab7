/*
 * Offers a settings row that starts two-factor authentication and hands it the move to the e-mail
 * screen as a callback, so the row never navigates by itself.
 */
import { TwoFactorSetupBottomSheet } from '#/features/auth/stepUp/TwoFactorSetupBottomSheet';
import { useTwoFactorAuth } from '#/features/auth/stepUp/useTwoFactorAuth';
import { ActionListItem } from '#/quarl/ActionList';
import { ChevronRightIcon } from '#/quarl/icons/ChevronRight';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Holds the place of the settings' card that changes the login e-mail. */
export function EmailChangeStandIn() {
  const { replace } = useAppNavigation();
  // The starter and the sheet's props come from one call, so the sheet drawn below belongs to the
  // flow that the row starts.
  const { startTwoFactorAuth, twoFactorSetupBottomsheetProps } = useTwoFactorAuth();

  return (
    <>
      <ActionListItem
        title="Change login email"
        value={RouteNames.EMAIL_UPDATE}
        onClick={() => startTwoFactorAuth('EMAIL_UPDATE', () => replace(RouteNames.EMAIL_UPDATE))}
        trailing={<ChevronRightIcon size="small" />}
      />
      <TwoFactorSetupBottomSheet {...twoFactorSetupBottomsheetProps} />
    </>
  );
}
