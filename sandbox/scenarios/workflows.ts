/*
 * Puts change requests into existing merchant records, which it alters in place. Each request is
 * two days old and, where a decision is given, was decided a day later, so crumbs still has an
 * undecided bank request.
 */
import { addDays } from '../world/days';
import type { MerchantRecord } from '../world/records';
import type { Decision } from '../world/reviews';
import { createWorkflow, decideChange, type WorkflowKind } from '../world/selfServe';

type Shops = Record<'teaHouse' | 'crumbs' | 'batikBay', MerchantRecord>;

/**
 * Gives some merchants a request for a new bank account or GSTIN, at different stages of the
 * review.
 */
export function requestChanges({ teaHouse, crumbs, batikBay }: Shops, now: Date) {
  // Both kinds share the one wanted record, so a second request for a merchant writes the same
  // values again. The workflow is stored first because decideChange gets just the merchant and the
  // kind.
  const ask = (merchant: MerchantRecord, kind: WorkflowKind, decision?: Decision) => {
    merchant.wanted = {
      gstin: '29ABCDE1234F2Z4',
      bankAccount: {
        ...(merchant.country === 'MY'
          ? { accountNumber: '514087654321', ifscCode: 'SELTMYKL' }
          : { accountNumber: '50100087654321', ifscCode: 'KESB0000124' }),
        beneficiaryName: merchant.name.display ?? '',
      },
    };
    merchant.workflows[kind] = createWorkflow(addDays(now, -2));
    if (decision) decideChange(merchant, kind, { decision, now: addDays(now, -1) });
  };
  // The self-serve test answers this question as the owner of the tea house.
  ask(teaHouse, 'MERCHANT_BANK_DETAILS_UPDATE', 'NEEDS_CLARIFICATION');
  ask(teaHouse, 'MERCHANT_UPDATE_GSTIN', 'REJECTED');
  ask(crumbs, 'MERCHANT_BANK_DETAILS_UPDATE');
  ask(crumbs, 'MERCHANT_UPDATE_GSTIN', 'NEEDS_CLARIFICATION');
  ask(batikBay, 'MERCHANT_BANK_DETAILS_UPDATE', 'REJECTED');
}
