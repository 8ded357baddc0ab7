import type { ReactNode, RefObject } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/Header';
import { HelpWidget } from '#/shared/components/HelpWidget';
import { SafeAreaView } from '#/shared/components/SafeAreaView';
import { StatusBar } from '#/shared/components/StatusBar';
import { TouchableIcon } from '#/shared/components/TouchableIcon';
import { useHelpScroll } from '#/shared/components/useHelpScroll';
import { testId } from '#/shared/theme/testIds';

type GroupPageProps = {
  title: string;
  screen: AppScreenName;
  /** What analytics takes the press of Back to belong to, if not this screen. */
  backScreen?: AppScreenName;
  /** Such as "website-and-app". */
  testID: string;
  backTestID?: string;
  /** For a page that can be opened at one of its cards. */
  scrollViewRef?: RefObject<ScrollView | null>;
  /** The cards. They lie directly in what scrolls, which their positions count from. */
  children: ReactNode;
};

/** The screen of one group of settings. */
export function GroupPage({
  title,
  screen,
  backScreen = screen,
  testID,
  backTestID = `${testID}-back-button`,
  scrollViewRef,
  children,
}: GroupPageProps) {
  const { goBack } = useAppNavigation();
  const { onScroll, buttonExpanded } = useHelpScroll();

  const handleHeaderBackButtonClick = () => {
    AnalyticsTracker.track({ objectName: 'Back', actionName: 'Clicked', screen: backScreen });
    goBack();
  };

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header
        title={title}
        left={
          <TouchableIcon
            name={ChevronLeft}
            size="medium"
            fill="shade.960"
            accessibilityLabel="Back"
            onClick={handleHeaderBackButtonClick}
            testID={testId(backTestID)}
          />
        }
        testID={testId(`${testID}-header`)}
      />
      <View flex={1} backgroundColor="background.600">
        <ScrollView
          ref={scrollViewRef}
          onScroll={onScroll}
          scrollEventThrottle={200}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        >
          {children}
        </ScrollView>
      </View>
      <HelpWidget screen={screen} expand={buttonExpanded} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  // The last card ends above the help button.
  cards: { gap: 8, paddingTop: 8, paddingBottom: 80 },
});
