/*
 * Draws the Transactions tab: a header with an optional button for reports, the help widget, and
 * the payments and settlements lists. The route's params choose the first list to show; after that
 * TransactionTabs owns the selection and reports it back, so that the help widget can follow it.
 * Whether a search is open is shared with the lists through SearchContext.
 */
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { REPORTS_URL } from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { useTranslation } from '#/i18n/i18n';
import { File } from '#/quarl/icons/File';
import { Button } from '#/quarl/old/Button';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { HelpWidget } from '#/shared/components/buttons/HelpWidget';
import { useHelpScroll } from '#/shared/components/buttons/useHelpScroll';
import { Header } from '#/shared/components/headers/Header';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Divider } from '#/shared/components/rows/Divider';
import { SearchContext } from '#/shared/lists/SearchContext';
import { testId } from '#/shared/theme/testIds';
import { type TransactionTab, TransactionTabs } from './TransactionTabs';

/**
 * Opens the dashboard's reports in the app's web view. It is a component of its own, so its hooks
 * run only when the button is shown.
 */
function ReportsButton() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const dashboardUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.MERCHANT_DASHBOARD);

  // The fixed title keeps 'Reports' in the header while the page moves on to others with titles of
  // their own, and the address stays hidden. The title passed here is not translated, unlike the
  // button's label.
  const openReports = () =>
    navigate(RouteNames.WEBVIEW, {
      url: `${dashboardUrl}${REPORTS_URL}`,
      title: 'Reports',
      from: AppScreenNames.TRANSACTIONS,
      headerConfig: { isTitleFixed: true, isUrlVisible: false },
    });

  return (
    <Button
      variant="tertiary"
      size="small"
      icon={File}
      onClick={openReports}
      testID={testId('reports-button')}
    >
      {t('reports.reports')}
    </Button>
  );
}

export function Transactions() {
  const { t } = useTranslation();
  // Without params, as when the tab is opened from the bar, the payments come first.
  const initialTab = useAppRoute<'Transactions'>().params?.tab ?? 'payments';
  // A copy of the selection inside TransactionTabs, which calls this setter whenever its own tab
  // changes. Setting it here would not switch the list; it serves to choose the help widget's
  // screen.
  const [selectedTab, setSelectedTab] = useState<TransactionTab>(initialTab);
  const [isSearching, setIsSearching] = useState(false);
  const { buttonExpanded } = useHelpScroll();
  // The button needs both: the gate for this user's access and the remote value that turns reports
  // on. If either is falsy, the header has nothing on its right.
  const mayReadReports = useFeatureGate('reports');
  const areReportsOn = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_REPORTS);

  // The action is a string, and 'show' is the one value that opens the search; whatever else
  // arrives closes it.
  const handleSearchVisibility = (action: string) => setIsSearching(action === 'show');

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <HelpWidget
        screen={
          selectedTab === 'payments' ? AppScreenNames.PAYMENTS_LISTING : AppScreenNames.SETTLEMENTS
        }
        expand={buttonExpanded}
      />
      <Header
        title={t('transactions.title')}
        right={mayReadReports && areReportsOn && <ReportsButton />}
        hasShadow={false}
      />
      <Divider color="background.600" testID={testId('transactions-view-divider')} />
      <SearchContext value={{ isSearching, handleSearchVisibility }}>
        <TransactionTabs initialTab={initialTab} trackSelectedTab={setSelectedTab} />
      </SearchContext>
    </SafeAreaView>
  );
}
