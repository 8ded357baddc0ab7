/*
 * Shows payments and settlements as two tabs within the Transactions screen. The selected tab is
 * state kept here, set by presses and by a change of initialTab, and an effect reports it to the
 * parent through trackSelectedTab. Both lists are told which tab is selected.
 */
import { useEffect, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { Payments } from '#/features/payments/payments/Payments';
import { Settlements } from '#/features/settlements/list/Settlements';
import { useTranslation } from '#/i18n/i18n';
import { Tabs } from '#/shared/components/tabs/Tabs';
import { testId } from '#/shared/theme/testIds';

export type TransactionTab = 'payments' | 'settlements';

type TransactionTabsProps = {
  initialTab?: TransactionTab;
  trackSelectedTab: (tab: TransactionTab) => void;
};

export function TransactionTabs({
  initialTab = 'payments',
  trackSelectedTab,
}: TransactionTabsProps) {
  const { t } = useTranslation();
  const [selectedTab, setSelectedTab] = useState(initialTab);

  // State takes its initial value on the first draw alone, so a later change of initialTab, such
  // as from new route params, has to be copied over here.
  useEffect(() => setSelectedTab(initialTab), [initialTab]);
  // Runs on the first draw too, and again if the callback's identity changes, so the parent should
  // pass a stable function such as a state setter.
  useEffect(() => trackSelectedTab(selectedTab), [selectedTab, trackSelectedTab]);

  const handleChange = (value: string) => {
    // Tabs hands back a plain string; whatever isn't 'settlements' becomes 'payments'.
    const tab: TransactionTab = value === 'settlements' ? 'settlements' : 'payments';
    setSelectedTab(tab);
    // Sent from the press handler and not from the effect above, so a tab opened through
    // initialTab isn't counted as a click.
    AnalyticsTracker.track({
      objectName: 'Tabs',
      actionName: 'Clicked',
      screen: AppScreenNames.TRANSACTIONS,
      properties: { tab },
    });
  };

  return (
    <Tabs value={selectedTab} onChange={handleChange}>
      <Tabs.Tab
        title={t('listView.paymentTabTitle')}
        value="payments"
        testID={testId('payments-tab-logs')}
      >
        <Payments selectedTab={selectedTab} screen={AppScreenNames.TRANSACTIONS} />
      </Tabs.Tab>
      <Tabs.Tab
        title={t('listView.settlementsTabTitle')}
        value="settlements"
        testID={testId('settlements-tab-logs')}
      >
        <Settlements selectedTab={selectedTab} screen={AppScreenNames.TRANSACTIONS} />
      </Tabs.Tab>
    </Tabs>
  );
}
