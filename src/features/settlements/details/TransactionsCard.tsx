import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import type { SettlementSource } from '#/routes/routeTable';
import { Card } from './Card';
import { SettlementDetailsAccordion } from './SettlementDetailsAccordion';
import { Tabs } from './Tabs';
import { TransactionsPreview } from './TransactionsPreview';
import { trackDetails } from './trackDetails';

/** Keeps the page still when another tab has less to show. */
const LEAST_HEIGHT = 330;

/** Keys of the group "settlements"; analytics calls the tabs the same. */
const TAB_NAMES = {
  PAYMENT: 'payments',
  REVERSAL: 'reversals',
  REFUND: 'refunds',
  TRANSFER: 'transfers',
  ADJUSTMENT: 'adjustments',
} as const satisfies Record<SettlementSource, string>;

interface TransactionsCardProps {
  settlementId: string;
  title: string;
  /** What analytics calls the card. */
  type: 'Gross Settlements' | 'Deductions';
  sources: [SettlementSource, ...SettlementSource[]];
}

/** The transactions that came into a settlement, or those that went off it, by kind. */
export function TransactionsCard({ settlementId, title, type, sources }: TransactionsCardProps) {
  const { t } = useTranslation();
  const [openSource, setOpenSource] = useState(sources[0]);

  const handleTabChange = (source: SettlementSource) => {
    setOpenSource(source);
    trackDetails(`Settlements Details ${type} Tab`, 'Clicked', { tab: TAB_NAMES[source] });
  };

  return (
    <Card>
      <SettlementDetailsAccordion title={title} defaultExpanded>
        <View style={{ minHeight: LEAST_HEIGHT }}>
          <Tabs
            value={openSource}
            onChange={handleTabChange}
            tabs={sources.map((source) => ({
              value: source,
              title: t(`settlements.${TAB_NAMES[source]}`),
              content: (
                <TransactionsPreview settlementId={settlementId} source={source} type={type} />
              ),
            }))}
          />
        </View>
      </SettlementDetailsAccordion>
    </Card>
  );
}
