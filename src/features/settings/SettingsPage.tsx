import type { ReactNode, RefObject } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { AboveKeyboard } from '#/platform/input/AboveKeyboard';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { useHeaderLine } from '#/shared/components/headers/headerLine';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';

type CardsProps = Pick<ScrollViewProps, 'onScroll' | 'contentContainerStyle' | 'children'> & {
  /** For a page that can be opened at one of its cards. */
  scrollViewRef?: RefObject<ScrollView | null>;
};

export type SettingsPageProps = CardsProps & {
  title: string;
  /** What analytics takes the press of Back to belong to. */
  backScreen: AppScreenName;
  /** Such as "website-and-app". */
  testID: string;
  backTestID?: string;
  /** Floats over the cards. */
  helpButton?: ReactNode;
};

function Cards({ scrollViewRef, onScroll, ...scrollProps }: CardsProps) {
  const updateHeaderLine = useHeaderLine();
  return (
    <View flex={1} backgroundColor="background.600">
      <AboveKeyboard>
        <ScrollView
          {...scrollProps}
          ref={scrollViewRef}
          onScroll={(event) => {
            updateHeaderLine(event);
            onScroll?.(event);
          }}
          scrollEventThrottle={200}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        />
      </AboveKeyboard>
    </View>
  );
}

/** A screen to which the settings lead: cards, and the way back. */
export function SettingsPage({
  title,
  backScreen,
  testID,
  backTestID = `${testID}-back-button`,
  helpButton,
  ...cardsProps
}: SettingsPageProps) {
  const { goBack } = useAppNavigation();

  const handleHeaderBackButtonClick = () => {
    AnalyticsTracker.track({ objectName: 'Back', actionName: 'Clicked', screen: backScreen });
    goBack();
  };

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header
        title={title}
        onBack={handleHeaderBackButtonClick}
        backTestID={testId(backTestID)}
        testID={testId(`${testID}-header`)}
      />
      <Cards {...cardsProps} />
      {helpButton}
    </SafeAreaView>
  );
}
