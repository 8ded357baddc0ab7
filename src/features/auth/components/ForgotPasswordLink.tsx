/*
 * Shows a link to the page for a forgotten password, and takes along the email already typed. The
 * press is reported through the caller's tracker before the page changes.
 */
import type { Tracker } from '#/core/analytics/createTracker';
import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/old/Link';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

type ForgotPasswordLinkProps = {
  track: Tracker;
  email?: string;
  disabled: boolean;
  testID?: string;
};

export function ForgotPasswordLink({ track, email, disabled, testID }: ForgotPasswordLinkProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();

  function handleClick() {
    track('Forgot Password', 'Clicked');
    // An empty email counts as none, so the page opens without parameters and not with a blank
    // address.
    navigate(RouteNames.FORGOT_PASSWORD, email ? { email } : undefined);
  }

  return (
    <View alignItems="flex-end" margin={[1, 0, 0]}>
      <Link size="small" disabled={disabled} onClick={handleClick} testID={testID}>
        {t('login.forgotPassword')}
      </Link>
    </View>
  );
}
