/*
 * Frames the notification settings with a header, a scrolling area that makes way for the
 * keyboard, and room for a help button. It tracks its own viewing and the use of its back button,
 * so the content passed as children needn't do either.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView } from 'react-native';
import { AboveKeyboard } from '#/platform/AboveKeyboard';
import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { View } from '#/quarl/old/View';
import type { OldColor } from '#/quarl/themes';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/Header';
import { SafeAreaView } from '#/shared/components/SafeAreaView';
import { StatusBar } from '#/shared/components/StatusBar';
import { TouchableIcon } from '#/shared/components/TouchableIcon';
import { testId } from '#/shared/theme/testIds';
import { trackNotifications } from './trackNotifications';

type NotificationsPageProps = {
  title: string;
  backIconColor: OldColor;
  children: ReactNode;
  /** Floats over the cards. */
  helpButton?: ReactNode;
};

export function NotificationsPage({
  title,
  backIconColor,
  children,
  helpButton,
}: NotificationsPageProps) {
  const { goBack } = useAppNavigation();

  // The empty list ties the event to mounting: new props or children don't send it again.
  useEffect(() => {
    trackNotifications('Notification Settings', 'Viewed');
  }, []);

  // Tracks first and then leaves. Only the header's button comes through here; going back in
  // another way isn't counted by this handler.
  const handleHeaderBackButtonClick = () => {
    trackNotifications('Back', 'Clicked');
    goBack();
  };

  // The help button comes after the scrolling area and outside it, so it stays put while the cards
  // move. With 'handled', a button among the cards reacts to the first tap even while the keyboard
  // is open.
  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header
        title={title}
        left={
          <TouchableIcon
            name={ChevronLeft}
            size="medium"
            fill={backIconColor}
            accessibilityLabel="Back"
            onClick={handleHeaderBackButtonClick}
            testID={testId('notification-settings-back-button')}
          />
        }
        testID={testId('notification-settings-header')}
      />
      <View flex={1} backgroundColor="background.600">
        <AboveKeyboard>
          <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView>
        </AboveKeyboard>
      </View>
      {helpButton}
    </SafeAreaView>
  );
}
