import type { BankAccountStatusEnum } from '#/features/accountUpdates/bankAccount/bankAccountStatus';
import type { getReviewProgress } from '#/features/accountUpdates/bankAccount/reviewDays';

type Maybe<Value> = Value | null | undefined;

/** How the merchant's money and the last request for another account stand. */
export interface BankAccountFacts {
  isFundsOnHold: Maybe<boolean>;
  isCycleOnHold: Maybe<boolean>;
  status: BankAccountStatusEnum | undefined;
  /** Known once the request has a beginning. */
  review: ReturnType<typeof getReviewProgress> | undefined;
  /** Whether the last refusal is recent enough to be told of. */
  isRejectionNews: boolean;
  /** The account that the last request was about. */
  requestedAccountId: Maybe<string>;
  accountOnFile: Maybe<{ bankAccountId: Maybe<string> }>;
  /** The same for the account on file. */
  isAccountNews: boolean;
}

export type Notice =
  'completeKyc' | 'fundHold' | 'settlementsOnHold' | 'underReview' | 'nc' | 'rejected' | 'verified';

/**
 * The one notice above the bank account. Reasons that stop settlements come before the status of a
 * change.
 */
export function chooseNotice(needsKyc: boolean, facts: BankAccountFacts): Notice | undefined {
  const { status, accountOnFile } = facts;
  if (needsKyc) return 'completeKyc';
  if (facts.isFundsOnHold) return 'fundHold';
  if (facts.isCycleOnHold) return 'settlementsOnHold';
  if (status === 'UNDER_REVIEW' && facts.review) return 'underReview';
  if (status === 'NEEDS_CLARIFICATION') return 'nc';
  if (status === 'REJECTED' && facts.isRejectionNews) return 'rejected';
  const isOnFile = (facts.requestedAccountId ?? '') === (accountOnFile?.bankAccountId ?? '');
  if (status === 'VERIFIED' && isOnFile && facts.isAccountNews) return 'verified';
  return undefined;
}
