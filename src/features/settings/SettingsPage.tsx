/*
 * Frames a settings screen: a header with a way back, a scroll area that makes room for the
 * keyboard, and an optional help button drawn last. The caller supplies the title, the cards and
 * the names for tests and analytics. A press of the header's back button is tracked under
 * `backScreen` before the navigation happens.
 */
import type { ReactNode, RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { AboveKeyboard } from '#/platform/input/AboveKeyboard';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { PageScrollView } from '#/shared/components/pages/PageScrollView';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';

/**
 * Only these scroll props are open to a page; the scroll indicator and the handling of taps are
 * fixed below, alike for all pages.
 */
export type SettingsPageProps = Pick<
  ScrollViewProps,
  'onScroll' | 'contentContainerStyle' | 'children'
> & {
  /** For a page that can be opened at one of its cards. */
  scrollViewRef?: RefObject<ScrollView | null>;
  /**
   * Shown as it stands, so the caller passes a text that is already translated.
   */
  title: string;
  /** What analytics takes the press of Back to belong to. */
  backScreen: AppScreenName;
  /** Such as "website-and-app". */
  testID: string;
  /**
   * When left out it is derived from `testID`: "website-and-app" gives
   * "website-and-app-back-button".
   */
  backTestID?: string;
  /** Floats over the cards. */
  helpButton?: ReactNode;
};

/** A screen to which the settings lead: cards, and the way back. */
export function SettingsPage({
  title,
  backScreen,
  testID,
  backTestID = `${testID}-back-button`,
  helpButton,
  scrollViewRef,
  ...scrollProps
}: SettingsPageProps) {
  const { goBack } = useAppNavigation();

  const handleHeaderBackButtonClick = () => {
    AnalyticsTracker.track({ objectName: 'Back', actionName: 'Clicked', screen: backScreen });
    goBack();
  };

  // The cards arrive as `children` inside `scrollProps`, which is why the scroll view seems to
  // have no content. With "handled", a tap on a button works at once while the keyboard is open,
  // instead of merely closing it.
  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header
        title={title}
        onBack={handleHeaderBackButtonClick}
        backTestID={testId(backTestID)}
        testID={testId(`${testID}-header`)}
      />
      <View flex={1} backgroundColor="background.600">
        <AboveKeyboard>
          <PageScrollView
            {...scrollProps}
            ref={scrollViewRef}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
          />
        </AboveKeyboard>
      </View>
      {helpButton}
    </SafeAreaView>
  );
}
