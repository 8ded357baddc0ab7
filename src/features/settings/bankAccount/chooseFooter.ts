import type { BankAccountFacts, Notice } from '#/features/account/bankAccount/chooseNotice';
import type { TextKey } from '#/i18n/TextKey';

interface FooterChoice {
  notice: Notice | undefined;
  facts: BankAccountFacts;
  /** Whether the user may ask for another account at all. */
  mayChange: boolean;
}

const CHANGE = 'bankAndSettlements.bankAccountCta';

const isOverdue = ({ status, review }: BankAccountFacts) =>
  status === 'UNDER_REVIEW' && Boolean(review?.isOverdue);

function chooseLabel(notice: Notice | undefined, facts: BankAccountFacts): TextKey | undefined {
  if (notice === 'completeKyc') return 'bankAndSettlements.completeKycCta';
  if (notice === 'settlementsOnHold') return CHANGE;
  if (notice === 'nc') return 'bankAccountUpdateV2.ncCTA';
  if (facts.status !== 'UNDER_REVIEW') return CHANGE;
  if (notice === 'underReview' && isOverdue(facts)) return 'bankAccountUpdateV2.contactSupportCta';
  return undefined;
}

function chooseAction(notice: Notice | undefined, facts: BankAccountFacts) {
  if (notice === 'completeKyc') return 'completeKyc';
  if (isOverdue(facts)) return 'contactSupport';
  if (facts.status === 'NEEDS_CLARIFICATION') return 'answerQuestion';
  return 'changeAccount';
}

/**
 * The one step that the merchant can take from the bank account. While settlements are on hold,
 * the button offers another account, but first leads to whatever a request still waits for.
 */
export function chooseFooter({ notice, facts, mayChange }: FooterChoice) {
  const label = chooseLabel(notice, facts);
  if (!label || (label === CHANGE && !mayChange)) return undefined;
  return { label, action: chooseAction(notice, facts) } as const;
}
