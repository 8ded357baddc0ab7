import { differenceInHours } from 'date-fns/differenceInHours';
import { toAmount } from '#/core/formats/money';
import { addSlaHours, getEtaTime, SETTLEMENT_SLA_IN_HOURS } from '#/features/settlements/arrival';
import type { SETTLEMENT_CONFIG_QUERY } from '#/features/settlements/documents';
import type { ListedSettlement } from '#/features/settlements/list/useOpenSettlement';
import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';
import type { ResultOf } from '#/graphql/graphql';

/** What of the listed settlements hasn't reached the bank. */
export interface SettlementOverview {
  initiatedSettlements: ListedSettlement[];
  delayedSettlements: ListedSettlement[];
  /** In the currency's main unit; missing if nobody can tell whether anything is on its way. */
  amount?: number;
  /** The latest settlement, if it failed. */
  failedSettlement?: ListedSettlement;
}

function isDelayed({ createdAt }: ListedSettlement, now: number) {
  if (!createdAt) return false;
  return differenceInHours(now, addSlaHours(createdAt)) > SETTLEMENT_SLA_IN_HOURS;
}

export function getSettlementOverview(
  settlements: readonly ListedSettlement[],
  now: number,
): SettlementOverview {
  const initiatedSettlements = settlements.filter(
    ({ status }) => status === 'CREATED' || status === 'INITIATED',
  );
  const sum = initiatedSettlements.reduce(
    (total, { amount }) => total + Number(amount.settlement.value),
    0,
  );
  // The server may have statuses that this app doesn't know.
  const hasEnded = settlements.every(({ status }) => status === 'PROCESSED' || status === 'FAILED');
  const [latest] = settlements;
  return {
    initiatedSettlements,
    delayedSettlements: initiatedSettlements.filter((settlement) => isDelayed(settlement, now)),
    amount: hasEnded || initiatedSettlements.length > 0 ? toAmount(sum) : undefined,
    failedSettlement: latest?.status === 'FAILED' ? latest : undefined,
  };
}

type SettlementConfig = ResultOf<typeof SETTLEMENT_CONFIG_QUERY>['merchantSettlementConfig'];

/** What keeps the merchant's money from going out. */
export interface SettlementHolds {
  isOnHold: boolean;
  isBlocked: boolean;
}

export function getSettlementHolds(config?: SettlementConfig): SettlementHolds {
  if (config?.__typename !== 'MerchantSettlementConfigSuccessResponse') {
    return { isOnHold: false, isBlocked: false };
  }
  return {
    isOnHold: config.settlementsOnHold || config.fundsOnHold,
    isBlocked: config.settlementBlocked,
  };
}

interface ArrivalStatus {
  text: string;
  isDelayed?: boolean;
  /** Whether several settlements are on their way, so that the card leads to the list. */
  hasMore?: boolean;
}

const NOT_REVIEWED: readonly unknown[] = [undefined, null, 'UNDER_REVIEW', 'NEEDS_CLARIFICATION'];

/** When the money on its way arrives, or why nobody can tell. */
export function getArrivalStatus(
  { initiatedSettlements, delayedSettlements, amount }: SettlementOverview,
  { isOnHold, isBlocked }: SettlementHolds,
  activationStatus?: MerchantActivationStatusEnum | null,
): ArrivalStatus {
  const count = initiatedSettlements.length;
  const delayedCount = delayedSettlements.length;
  const [settlement] = initiatedSettlements;

  if (isOnHold || isBlocked) return { text: 'ETA: NA, Settlements blocked' };
  if (count > 1) {
    return delayedCount > 0
      ? { text: `${delayedCount}/${count} Settlements`, isDelayed: true, hasMore: true }
      : { text: `${count} Settlements in-progress`, hasMore: true };
  }
  if (delayedCount > 0) return { text: 'ETA: NA', isDelayed: true };
  if (NOT_REVIEWED.includes(activationStatus)) return { text: 'ETA: NA, Activation pending' };
  if (!settlement && amount !== undefined) return { text: 'ETA: NA, Nothing Due' };
  if (!settlement?.createdAt) return { text: 'ETA: NA' };
  return { text: `ETA: ${getEtaTime(addSlaHours(settlement.createdAt))}` };
}
