/*
 * Shows a single day's amount, number of payments and date, with a link to its payments if the
 * amount isn't 0. The day arrives as the fields of a chart point, and a press on the link hands
 * its date text back through `onClick`. The component keeps no state, so picking another day
 * simply renders it with other values.
 */
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { StyleSheet } from 'react-native';
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount } from '#/core/formats/money';
import { dateLocale, useTranslation } from '#/i18n/i18n';
import { ChevronRightIcon } from '#/quarl/icons/ChevronRight';
import { LinkButton } from '#/quarl/LinkButton';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { StyledCard } from '#/shared/components/StyledCard';
import { countPayments } from './countPayments';
import type { AnalyticsDayPoint } from './dayPoints';

interface TooltipProps extends AnalyticsDayPoint {
  /** Opens the day's payments. */
  onClick: (day: { createdAt: string }) => void;
}

/** What came in on the day that is picked in the chart. */
export function Tooltip({ createdAt, sum, count = 0, onClick }: TooltipProps) {
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  // A missing count is written as 0 payments. parseISO reads a text such as "2024-01-09" as
  // midnight where the user is; new Date would take it as midnight UTC and show 8 January west of
  // Greenwich.
  return (
    <StyledCard variant="bordered" style={styles.card}>
      <View>
        <Amount amount={toAmount(sum)} currency={activeCurrency} size="large" />
        <Text size="xsmall" color="shade.960">
          {countPayments(count, activeCurrency, t)}
        </Text>
      </View>
      <View alignItems="flex-end">
        <Text size="xsmall" color="shade.960">
          {format(parseISO(createdAt), 'd LLL y', { locale: dateLocale })}
        </Text>
        {sum !== 0 && (
          <LinkButton icon={ChevronRightIcon} onClick={() => onClick({ createdAt })}>
            {t('analytics.viewAllPayments')}
          </LinkButton>
        )}
      </View>
    </StyledCard>
  );
}

// As high as the summary that it takes the place of.
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    minHeight: 64,
    paddingHorizontal: 12,
  },
});
