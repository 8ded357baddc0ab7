import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { TwoFactorSetupBottomSheet } from '#/features/auth/stepUp/TwoFactorSetupBottomSheet';
import { useTwoFactorAuth } from '#/features/auth/stepUp/useTwoFactorAuth';
import { useTranslation } from '#/i18n/i18n';
import { Edit } from '#/quarl/icons/Edit';
import { Button } from '#/quarl/old/Button';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { testId } from '#/shared/theme/testIds';

const screen = AppScreenNames.SETTINGS_V2;

/** Leads the owner to a new login e-mail, past the second factor. */
export function EmailUpdateButtonV2() {
  const { t } = useTranslation();
  const { replace } = useAppNavigation();
  const { startTwoFactorAuth, twoFactorSetupBottomsheetProps } = useTwoFactorAuth();
  const { trackInitiatedEvent } = useSelfServeEvents(screen);

  const handlePress = () => {
    startTwoFactorAuth('EMAIL_UPDATE', () => replace(RouteNames.EMAIL_UPDATE));
    AnalyticsTracker.track({ objectName: 'Change Login Email', actionName: 'Clicked', screen });
    trackInitiatedEvent('Login Details Updated');
  };

  return (
    <>
      <Button
        variant="tertiary"
        size="small"
        icon={Edit}
        onClick={handlePress}
        testID={testId('change-email-button')}
      >
        {t('settingsV2.edit')}
      </Button>
      <TwoFactorSetupBottomSheet {...twoFactorSetupBottomsheetProps} />
    </>
  );
}
