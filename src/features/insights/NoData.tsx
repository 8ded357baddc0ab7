/*
 * Fills a summary card with a translated notice, and with two dashes in place of an amount.
 */
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { SummaryCard } from './SummaryCard';

export function NoData() {
  const { t } = useTranslation();
  return (
    <SummaryCard>
      <Text size="small">{t('analytics.noDataText')}</Text>
      <Text size="small">--</Text>
    </SummaryCard>
  );
}
