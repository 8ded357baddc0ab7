/*
 * Draws the header of the settings with its close button, and reports leaving the screen as a
 * 'Back' click under the screen name passed in. The close button and the back press share one
 * handler that tracks and then navigates, whereas a swipe is noticed through the navigator's
 * removal event, when only the tracking is left to do.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { useTranslation } from '#/i18n/i18n';
import { useBackPress } from '#/platform/input/useBackPress';
import { Close } from '#/quarl/icons/Close';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { TouchableIcon } from '#/shared/components/buttons/TouchableIcon';
import { Header } from '#/shared/components/headers/Header';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';
import type { SettingsScreen } from './settingsEvents';

export function SettingsHeader({ screen }: { screen: SettingsScreen }) {
  const { t } = useTranslation();
  const { goBack, addListener } = useAppNavigation();

  const trackBack = () =>
    AnalyticsTracker.track({ objectName: 'Back', actionName: 'Clicked', screen });
  const handleBack = () => {
    trackBack();
    goBack();
  };
  // Returning true marks the press as handled, so that no default back action follows `goBack`.
  // The focus is passed because a stack keeps this screen mounted beneath those opened from it.
  useBackPress(() => {
    handleBack();
    return true;
  }, useIsFocused());

  // On iPhones a swipe closes the screen without `onBack`, and is the only thing that causes a
  // "POP".
  const handleRemoval = useEffectEvent((action: string) => {
    // Leaving through `handleBack` raises this event too, but with another action type, so it
    // isn't counted twice.
    if (action === 'POP') trackBack();
  });
  // `addListener` returns its own unsubscribe function, which the effect hands to React as the
  // cleanup.
  useEffect(
    () => addListener('beforeRemove', ({ data }) => handleRemoval(data.action.type)),
    [addListener],
  );

  return (
    <>
      <StatusBar barStyle="dark-content" />
      <Header
        title={t('settings.header')}
        right={
          <TouchableIcon
            name={Close}
            fill="shade.980"
            accessibilityLabel="Close"
            onClick={handleBack}
            testID={testId('close-icon')}
          />
        }
      />
    </>
  );
}
