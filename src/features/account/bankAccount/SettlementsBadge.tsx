/*
 * Turns the hold on settlements into a negative or positive badge with an explaining hint, or into
 * a dash when it isn't known.
 */
import { useTranslation } from '#/i18n/i18n';
import { Badge } from '#/quarl/old/Badge';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Hint } from '#/shared/components/Hint';

interface SettlementsBadgeProps {
  /** Undefined when nobody could say. */
  isOnHold: boolean | undefined;
  hintTestID?: string;
}

/** Says whether the merchant's money reaches the account. */
export function SettlementsBadge({ isOnHold, hintTestID }: SettlementsBadgeProps) {
  const { t } = useTranslation();
  // The comparison has to be with undefined: false is an answer too and means that settlements are
  // active. useSettlementAccount leaves it undefined as long as the merchant's record is missing.
  if (isOnHold === undefined) return <Text>-</Text>;
  return (
    <View flexDirection="row" alignItems="center">
      <Badge variant={isOnHold ? 'negative' : 'positive'}>
        {t(
          isOnHold
            ? 'bankAccountUpdateV2.settlementsOnHold'
            : 'bankAccountUpdateV2.settlementsActive',
        )}
      </Badge>
      <Hint
        about={t('bankAccountUpdateV2.settlements')}
        message={t('bankAccountUpdateV2.settlementBadgeTooltip')}
        testID={hintTestID}
      />
    </View>
  );
}
