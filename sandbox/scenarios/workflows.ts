import { addDays } from '../world/days';
import type { MerchantRecord } from '../world/records';
import { createWorkflow } from '../world/selfServe';

type Shops = Record<'teaHouse' | 'bakery' | 'batikBay', MerchantRecord>;

/** Some merchants have asked for a new bank account or GSTIN, and have come as far as they can. */
export function requestChanges({ teaHouse, bakery, batikBay }: Shops, now: Date) {
  const askedAt = addDays(now, -2);
  const createQuestion = (needsClarificationMessage: string) =>
    createWorkflow(askedAt, {
      needsClarificationMessage,
      customerActions: ['AWAITING_CUSTOMER_RESPONSE'],
    });
  const createRejected = (rejectionReason: string) =>
    createWorkflow(askedAt, {
      workflowStatus: 'REJECTED',
      rejectionReason,
      rejectedAt: addDays(now, -1),
    });

  teaHouse.workflows = {
    MERCHANT_BANK_DETAILS_UPDATE: createQuestion('The name on the cheque can’t be read.'),
    MERCHANT_UPDATE_GSTIN: createRejected('The GSTIN belongs to another business.'),
  };
  bakery.workflows = {
    MERCHANT_BANK_DETAILS_UPDATE: createWorkflow(askedAt),
    MERCHANT_UPDATE_GSTIN: createQuestion('Page 2 of the certificate is missing.'),
  };
  batikBay.workflows = {
    MERCHANT_BANK_DETAILS_UPDATE: createRejected('The account belongs to another business.'),
  };
}
