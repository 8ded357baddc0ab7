/*
 * Shows payments and settlements as two tabs under one header. The link's params set the first tab
 * and whether the search is open; after that both live in state here. The lists reach the search
 * through `SearchContext`, so the two tabs share one open or closed search, and changing tabs
 * leaves it as it is.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { Settlements } from '#/features/settlements/list/Settlements';
import { useTranslation } from '#/i18n/i18n';
import { useBackPress } from '#/platform/input/useBackPress';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Divider } from '#/shared/components/rows/Divider';
import { Tabs } from '#/shared/components/tabs/Tabs';
import { SearchContext } from '#/shared/lists/SearchContext';
import { testId } from '#/shared/theme/testIds';
import { Payments } from './payments/Payments';

type LogsTab = 'payments' | 'settlements';

/**
 * Anything but `settlements` becomes `payments`, also a missing tab or a misspelt one.
 */
const readTab = (tab?: string): LogsTab => (tab === 'settlements' ? 'settlements' : 'payments');

/**
 * Without a tab, the event carries no properties at all rather than a `tab` that is undefined.
 */
function trackClick(objectName: string, screen: AppScreenName, tab?: string) {
  AnalyticsTracker.track({
    objectName,
    actionName: 'Clicked',
    screen,
    properties: tab === undefined ? undefined : { tab },
  });
}

/** Payments beside settlements, as links open them. */
export function LogsView() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  // Params of a link can hold any text.
  const { selectedTab: linkedTab, searchVisible } = useAppRoute<'LogsView'>().params ?? {};
  // Read once, when the screen mounts. New params on a mounted screen do not move the tab.
  const [selectedTab, setSelectedTab] = useState(() => readTab(linkedTab));
  // Only the boolean opens the search; the text "true" does not.
  const [isSearching, setIsSearching] = useState(searchVisible === true);

  // Every action other than `show` closes the search.
  const handleSearchVisibility = (action: string, tab?: string) => {
    setIsSearching(action === 'show');
    trackClick(
      'Search',
      tab === 'payments' ? AppScreenNames.PAYMENTS_LISTING : AppScreenNames.SETTLEMENT_LISTING,
      tab,
    );
  };

  const handleBack = () => {
    trackClick('Back', AppScreenNames.ACTIVITY);
    goBack();
  };

  // The handler stays registered under other screens, so that an open search, registered later, is
  // still asked first.
  const isFocused = useIsFocused();
  // The result says whether the press was dealt with. While another screen is on top it is false,
  // so this screen neither goes back nor swallows the press.
  useBackPress(() => {
    if (isFocused) handleBack();
    return isFocused;
  });

  // `Tabs` hands over a plain string, hence the same narrowing as for a link.
  const handleTabChange = (tab: string) => {
    setSelectedTab(readTab(tab));
    trackClick('Tabs', AppScreenNames.ACTIVITY, tab);
  };

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header
        title={t('logsView.title')}
        onBack={handleBack}
        backTestID={testId('logs-view-back-button')}
        hasShadow={false}
        testID={testId('logs-view-header')}
      />
      <Divider testID={testId('logs-view-divider')} />
      <SearchContext value={{ isSearching, handleSearchVisibility }}>
        <Tabs value={selectedTab} onChange={handleTabChange}>
          <Tabs.Tab
            value="payments"
            title={t('listView.paymentTabTitle')}
            testID={testId('payments-tab-logs')}
          >
            <Payments selectedTab={selectedTab} screen={AppScreenNames.PAYMENTS_LISTING} />
          </Tabs.Tab>
          <Tabs.Tab
            value="settlements"
            title={t('listView.settlementsTabTitle')}
            testID={testId('settlements-tab-logs')}
          >
            <Settlements selectedTab={selectedTab} screen={AppScreenNames.SETTLEMENT_LISTING} />
          </Tabs.Tab>
        </Tabs>
      </SearchContext>
    </SafeAreaView>
  );
}
