import type { UpiTerminalProcurementStatusEnum } from '#/graphql/generated/enums';

/** What a merchant hears of UPI payments for its business. */
export type UpiNews = 'pending' | 'success' | 'failure';

const NEWS: Record<UpiTerminalProcurementStatusEnum, UpiNews | undefined> = {
  PENDING: 'pending',
  PENDING_SEEN: 'pending',
  SUCCESS: 'success',
  REJECTED: 'failure',
  PENDING_ACK: undefined,
  NO_BANNER: undefined,
};

export function getUpiNews(status: UpiTerminalProcurementStatusEnum | null | undefined) {
  return status ? NEWS[status] : undefined;
}
