/*
 * Shows the status badge, the amount and the time of creation of a settlement, centred in a card,
 * and offers a shimmer with one bar for each of these three.
 */
import { useCountry } from '#/core/country/CountryProvider';
import {
  getSettlementsBreakupDisplayDateFormat,
  getSettlementsBreakupDisplayTimeFormat,
} from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import type { KNOWN_SETTLEMENT } from '#/features/settlements/documents';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { Skeleton } from '#/quarl/Skeleton';
import { Text } from '#/quarl/Text';
import { QuarlStatusBadge } from '#/shared/components/statuses/QuarlStatusBadge';
import { Card } from './Card';

/**
 * Asks for no more than the fragment's fields, so the little that a row of the list knows is
 * enough to draw the card.
 */
interface SettlementSummaryCardProps {
  settlement: ResultOf<typeof KNOWN_SETTLEMENT>;
}

/** How much a settlement brings, and how it stands. */
export function SettlementSummaryCard({ settlement }: SettlementSummaryCardProps) {
  const { t } = useTranslation();
  // The currency comes from the country, since the fragment carries only the amount's value and no
  // currency of its own.
  const { activeCurrency } = useCountry();
  // Without `createdAt` the whole last line is left out, while badge and amount still show.
  const { status, createdAt, amount } = settlement;
  return (
    <Card alignItems="center" gap="spacing.3" padding={['spacing.6', 'spacing.5']}>
      <QuarlStatusBadge status={status} />
      <Amount
        amount={toAmount(Number(amount.settlement.value))}
        currency={activeCurrency}
        size="xxxxlarge"
      />
      {createdAt && (
        <Text align="center">
          {t('settlements.createdOn')}
          {getSettlementsBreakupDisplayDateFormat(createdAt)},{' '}
          <Text type="subdued">{getSettlementsBreakupDisplayTimeFormat(createdAt)}</Text>
        </Text>
      )}
    </Card>
  );
}

export function SettlementSummaryCardShimmer() {
  return (
    <Card alignItems="center" gap="spacing.4" padding={['spacing.6', 'spacing.5']}>
      <Skeleton width={80} height={24} />
      <Skeleton width={115} height={24} />
      <Skeleton width={168} height={16} />
    </Card>
  );
}
