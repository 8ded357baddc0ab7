/*
 * Turns the notice and the state of the request into a list of analytics events, each a name with
 * optional properties. The list is only built here; sending it is up to the caller. Its order is
 * fixed, and the test compares it.
 */
import type { BankAccountFacts, Notice } from '#/features/account/bankAccount/chooseNotice';

type Display = [objectName: string, properties?: Record<string, unknown>];

const DELAYED = 'SOH Bank Account Change Under Review Delayed';

/**
 * The events that tell what the card shows. Reports expect the first one whenever no review is
 * under way, despite its name.
 */
export function listDisplays(
  notice: Notice | undefined,
  { status, review }: BankAccountFacts,
  rejectionMessage: string,
) {
  const displays: Display[] = [];
  if (status !== 'UNDER_REVIEW') {
    displays.push(['Bank Account Change Under Review', { settlement: 'active' }]);
  }
  if (notice === 'rejected') {
    displays.push(['Bank Account Change Rejected', { failureReson: rejectionMessage }]);
  }
  if (notice === 'verified') {
    displays.push(['Bank Account Change Successful'], ['Settlements Active Banner']);
  }
  if (notice === 'underReview' && review) {
    // The two flags are checked apart, so they add up: an overdue review that is also delayed
    // gives breach 1, breach 2 and then the plain event.
    if (review.isDelayed) displays.push([DELAYED, { settlement: 'hold', slaBreach: '1' }]);
    if (review.isOverdue) displays.push([DELAYED, { settlement: 'hold', slaBreach: '2' }]);
    displays.push(['SOH Bank Account Change Under Review', { settlement: 'hold' }]);
  }
  return displays;
}
