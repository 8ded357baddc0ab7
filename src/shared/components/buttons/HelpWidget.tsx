/*
 * Floats a button over a screen that leads to the support page and reports being viewed and
 * clicked. A remote setting, the active country and a visible notice decide whether it can be seen
 * and pressed. The parent steers its look: it says whether the label shows and how much room to
 * leave at the bottom.
 */
import { useEffect, useEffectEvent } from 'react';
import { TouchableOpacity } from 'react-native';
import AnalyticsTracker, { type AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import { useCountry } from '#/core/country/CountryProvider';
import { Malaysia } from '#/core/country/countries';
import { useUserRole } from '#/core/gates/useUserRole';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useTranslation } from '#/i18n/i18n';
import { HelpCircleIcon } from '#/quarl/icons/HelpCircle';
import { Text } from '#/quarl/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { useSnackbar } from '../snackbar/useSnackbar';
import { useSupportPage } from '../useSupportPage';

interface HelpWidgetProps {
  /** The screen that it floats over. */
  screen: AnalyticsEvent['screen'];
  /** False leaves only the icon. */
  expand?: boolean;
  /** The distance from the bottom edge in px. */
  additionalBottomMargin?: number;
  /** What it always stands above, however high its text has made that. */
  footerHeight?: number;
}

/**
 * Also takes the place of an additionalBottomMargin of 0, since the fallback uses "||".
 */
const LEAST_BOTTOM_MARGIN = 24;
/**
 * Added to the footer's height before the larger distance wins: a footer of 80 gives 83, while no
 * footer gives 3 and the margin of 24 holds.
 */
const ROOM_ABOVE_FOOTER = 3;

export function HelpWidget(props: HelpWidgetProps) {
  const { screen, expand = true, additionalBottomMargin, footerHeight = 0 } = props;
  const { t } = useTranslation();
  const { colors, quarlOld } = useTheme();
  const ring = useFocusRing();
  const { activeCountry } = useCountry();
  const { merchantActivationStatus } = useUserRole();
  const openSupport = useSupportPage(screen);
  const isEnabled = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_HELP_WIDGET);
  const { isVisible: isNoticeShown } = useSnackbar();

  const track = (actionName: 'Viewed' | 'Clicked') =>
    AnalyticsTracker.track({
      objectName: 'Help Widget Icon',
      actionName,
      screen,
      properties: { version: 'V1', activationStatus: merchantActivationStatus },
    });

  // As an effect event it reads the latest screen and activation status, without a change in
  // either sending the event again.
  const trackView = useEffectEvent(() => track('Viewed'));
  // Depends on the setting alone, so one that turns on after mounting is still reported.
  useEffect(() => {
    if (isEnabled) trackView();
  }, [isEnabled]);

  // Has to stay below all the hooks, because React needs them called in the same order on every
  // render.
  if (!isEnabled || activeCountry === Malaysia.code) return null;

  const handlePress = () => {
    track('Clicked');
    openSupport();
  };

  // During a notice the button stays mounted, but transparent and deaf to touches, so that its
  // return doesn't count as a new view.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={t('common.help')}
      onPress={handlePress}
      testID={testId('help-button')}
      style={{
        ...ring,
        // A notice would cover half of it.
        ...(isNoticeShown && { opacity: 0, pointerEvents: 'none' }),
        position: 'absolute',
        zIndex: 1,
        right: 20,
        bottom: Math.max(
          additionalBottomMargin || LEAST_BOTTOM_MARGIN,
          footerHeight + ROOM_ABOVE_FOOTER,
        ),
        flexDirection: 'row',
        alignItems: 'center',
        gap: 8,
        paddingVertical: 12,
        paddingHorizontal: expand ? 16 : 12,
        borderRadius: 24,
        boxShadow: `0 8px 24px ${quarlOld.colors.primary[930]}`,
        backgroundColor: colors.feedback.background.neutral.highContrast,
      }}
    >
      <HelpCircleIcon size="large" color="surface.text.normal.highContrast" />
      {expand && (
        <Text size="medium" weight="bold" color="surface.text.normal.highContrast">
          {t('common.help')}
        </Text>
      )}
    </TouchableOpacity>
  );
}
