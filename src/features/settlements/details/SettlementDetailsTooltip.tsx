/*
 * Puts an info button beside a part of a settlement and opens a tooltip with its explanation, or
 * renders nothing for a part that has none. A table leads from the part to a translation key, and
 * isExplained guards the way into it, so TooltipContent gets names that are in the table.
 */
import { useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { IconButton } from '#/quarl/IconButton';
import { InfoIcon } from '#/quarl/icons/Info';
import { Text } from '#/quarl/Text';
import Tooltip from '#/shared/components/Tooltip';
import { testId } from '#/shared/theme/testIds';
import type { SettlementBreakupComponent } from './breakup';

/** Keys of the group "settlements". What isn't named here explains itself. */
const componentToTooltipKeyMap = {
  TAX: 'taxTooltip',
  FEE: 'feeTooltip',
  DISPUTE: 'disputeTooltip',
  TRANSFER: 'transferTooltip',
  ADJUSTMENT: 'adjustmentTooltip',
  CREDIT_REPAYMENT: 'creditRepaymentTooltip',
  FUND_ACCOUNT_VALIDATION: 'fundAccountValidationTooltip',
  PAYMENT_DOMESTIC: 'paymentDomesticTooltip',
  PAYMENT: 'paymentTooltip',
  PAYMENT_INTERNATIONAL: 'paymentInternationalTooltip',
  REFUND: 'refundTooltip',
  REFUND_CREDITS: 'refundCreditsTooltip',
  REFUND_DOMESTIC: 'refundDomesticTooltip',
  REFUND_INTERNATIONAL: 'refundInternationalTooltip',
  REVERSAL: 'reversalTooltip',
  SETTLEMENTS_ONDEMAND: 'settlementOnDemandTooltip',
  SETTLEMENT_INFO: 'settlementInfoTooltipContent',
} as const;

type Explained = keyof typeof componentToTooltipKeyMap;

/**
 * Checks own keys, where the in operator would also accept inherited names such as 'toString'. It
 * takes a plain string, since the server may send parts unknown to the types.
 */
function isExplained(component: string): component is Explained {
  return Object.hasOwn(componentToTooltipKeyMap, component);
}

interface SettlementDetailsTooltipProps {
  settlementComponent: SettlementBreakupComponent | 'SETTLEMENT_INFO';
}

/** Explains a part of a settlement, or its id, when there is something to explain. */
export function SettlementDetailsTooltip({ settlementComponent }: SettlementDetailsTooltipProps) {
  // Has to come before the early return, as hooks must run in the same order on each render.
  const [isOpen, setIsOpen] = useState(false);
  if (!isExplained(settlementComponent)) return null;

  return (
    <Tooltip
      isVisible={isOpen}
      onClose={() => setIsOpen(false)}
      placement="below"
      backgroundColor="dark.800"
      content={<TooltipContent settlementComponent={settlementComponent} />}
      // The button is higher than the text beside it, and must not make its row so.
      parentStyle={{ marginVertical: -11 }}
    >
      <IconButton icon={InfoIcon} accessibilityLabel="info" onClick={() => setIsOpen(true)} />
    </Tooltip>
  );
}

/**
 * For 'TAX' the key is 'settlements.taxTooltip'. The narrowed type makes sure at compile time that
 * the table has an entry.
 */
function TooltipContent({ settlementComponent }: { settlementComponent: Explained }) {
  const { t } = useTranslation();
  return (
    <Box margin="spacing.2" testID={testId('event-tooltip')}>
      <Text size="small" type="subtle" contrast="high">
        {t(`settlements.${componentToTooltipKeyMap[settlementComponent]}`)}
      </Text>
    </Box>
  );
}
