/*
 * Shows a full page that asks for an update, with one button that leads to the store of the
 * platform the app runs on. `STORE` holds an address and two text keys for each platform, and `os`
 * picks the entry both while drawing and on a press. A press is tracked first and then opens the
 * store; the page stays as it is, whatever comes of that.
 */
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { buildConfig } from '#/platform/buildConfig';
import { hideSplash } from '#/platform/lifecycle/splash';
import { os } from '#/platform/os';
import { openUrl } from '#/platform/otherApps/openUrl';
import { ExternalLink } from '#/quarl/icons/ExternalLink';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { HeaderLeaf } from '#/shared/components/headers/HeaderPicture';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';
import { AppUpdateIllustration } from './AppUpdateIllustration';

/**
 * The entries are named after the values of `os`, which indexes them without a fallback. `as
 * const` keeps the text keys as literal types instead of widening them to plain strings.
 */
const STORE = {
  android: {
    url: buildConfig.PLAY_STORE_URL,
    description: 'appUpdate.descriptionAndroid',
    button: 'appUpdate.buttonTextAndroid',
  },
  ios: {
    url: buildConfig.APP_STORE_URL,
    description: 'appUpdate.descriptionIOS',
    button: 'appUpdate.buttonTextIOS',
  },
} as const;

/**
 * The tracking isn't awaited, so the store opens without waiting for it.
 */
function redirectToAppStore() {
  AnalyticsTracker.track({
    objectName: 'Update App CTA',
    actionName: 'Clicked',
    screen: AppScreenNames.APP_UPDATE,
  });
  // If the store doesn't open, the button is still there for another try.
  openUrl(STORE[os].url).catch(() => {});
}

/** The only page of a build that is too old to be used. */
export function AppUpdate() {
  const { t } = useTranslation();
  // Added to the 24 px below the button: an inset of 34 gives 58 px, none leaves 24, so the button
  // stays clear of the system's own bar.
  const { bottom } = useSafeAreaInsets();

  // Runs once, after the first draw. The function is itself the effect, so it may return nothing
  // but a cleanup.
  useEffect(hideSplash, []);

  return (
    <View flex={1} backgroundColor="background.200">
      <StatusBar barStyle="dark-content" />
      <View flex={1} justifyContent="flex-end" alignItems="center">
        <HeaderLeaf />
        <View maxWidth={36} gap={1} alignItems="center" margin={[0, 0, 2]}>
          <Text size="xlarge" weight="bold" align="center" accessibilityRole="header">
            {t('appUpdate.title')}
          </Text>
          <Text size="medium" color="shade.970" align="center">
            {t(STORE[os].description)}
          </Text>
        </View>
      </View>
      <View flex={1} alignItems="center" justifyContent="center">
        <AppUpdateIllustration />
      </View>
      <View flex={1} justifyContent="flex-end" padding={[0, 3, `${bottom + 24}px`]}>
        <Button
          block
          size="large"
          icon={ExternalLink}
          iconAlign="right"
          onClick={redirectToAppStore}
          testID={testId('link-button')}
        >
          {t(STORE[os].button)}
        </Button>
      </View>
    </View>
  );
}
