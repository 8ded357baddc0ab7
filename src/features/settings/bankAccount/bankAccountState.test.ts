/*
 * Checks which button stands below the bank account and which display events count for its card.
 * The cases lay a few changes over a quiet baseline, let the real chooseNotice pick the notice,
 * and pass notice and facts on to chooseFooter or listDisplays. A change to the order of notices
 * can therefore fail these cases, too. The clock is fixed, so a review has the same age on every
 * run.
 */
import { expect, test } from 'vitest';
import { type BankAccountFacts, chooseNotice } from '#/features/account/bankAccount/chooseNotice';
import { getReviewProgress } from '#/features/accountUpdates/bankAccount/reviewDays';
import { chooseFooter } from './chooseFooter';
import { listDisplays } from './listDisplays';

/**
 * Both the start of a review and its progress are reckoned from this moment, never from the real
 * clock.
 */
const NOW = Date.parse('2027-03-20T12:00:00Z');

/**
 * With nothing changed, these facts lead to the button for another account.
 */
const QUIET: BankAccountFacts = {
  isFundsOnHold: false,
  isCycleOnHold: false,
  status: 'VERIFIED',
  review: undefined,
  isRejectionNews: false,
  requestedAccountId: null,
  accountOnFile: { bankAccountId: 'ba_1' },
  isAccountNews: false,
};
/**
 * A review that began the given number of days before NOW: review(4) starts on 2027-03-16 at 12:00
 * UTC. The cases below rely on 2 days being in time, 3 delayed, and 4 both delayed and overdue.
 */
const review = (days: number): Partial<BankAccountFacts> => ({
  status: 'UNDER_REVIEW',
  review: getReviewProgress(new Date(NOW - days * 86_400_000).toISOString(), NOW),
});

/**
 * Pairs of label and action, in the order in which readFooter returns them.
 */
const KYC = ['bankAndSettlements.completeKycCta', 'completeKyc'];
const CHANGE = ['bankAndSettlements.bankAccountCta', 'changeAccount'];
const SUPPORT = ['bankAccountUpdateV2.contactSupportCta', 'contactSupport'];
const ANSWER = ['bankAccountUpdateV2.ncCTA', 'answerQuestion'];

function readFooter(needsKyc: boolean, changes: Partial<BankAccountFacts>, mayChange: boolean) {
  const facts = { ...QUIET, ...changes };
  const footer = chooseFooter({ notice: chooseNotice(needsKyc, facts), facts, mayChange });
  // Without a footer this stays undefined, which the cases expect where no button may show.
  return footer && [footer.label, footer.action];
}

// Label and action are chosen apart. In the last case the notice about the hold sets the label,
// while the overdue review still sets the action, so the button offers a change but leads to
// support.
test.each<[string, Partial<BankAccountFacts>, string[] | undefined]>([
  ['nothing new', {}, CHANGE],
  ['a refusal', { status: 'REJECTED', isRejectionNews: true }, CHANGE],
  ['a question', { status: 'NEEDS_CLARIFICATION' }, ANSWER],
  ['a review in time', review(2), undefined],
  ['a late review', review(3), undefined],
  ['a very late review', review(4), SUPPORT],
  ['a review without a beginning', { ...review(4), review: undefined }, undefined],
  ['money held back during a review', { ...review(4), isFundsOnHold: true }, undefined],
  ['settlements on hold', { isCycleOnHold: true }, CHANGE],
  [
    'settlements on hold during a very late review',
    { ...review(4), isCycleOnHold: true },
    ['bankAndSettlements.bankAccountCta', 'contactSupport'],
  ],
])('the button for %s', (_name, changes, footer) => {
  expect(readFooter(false, changes, true)).toEqual(footer);
});

test('only who may change the account is offered it; the other steps are for everybody', () => {
  expect(readFooter(false, {}, false)).toBeUndefined();
  // The hold uses the same label as a plain change, so it disappears along with the permission.
  expect(readFooter(false, { isCycleOnHold: true }, false)).toBeUndefined();
  expect(readFooter(true, {}, false)).toEqual(KYC);
});

test.each<[string, Partial<BankAccountFacts>, string[]]>([
  ['nothing new', {}, ['Bank Account Change Under Review']],
  [
    'a refusal',
    { status: 'REJECTED', isRejectionNews: true },
    ['Bank Account Change Under Review', 'Bank Account Change Rejected: Unreadable'],
  ],
  [
    'a new account',
    { requestedAccountId: 'ba_2', accountOnFile: { bankAccountId: 'ba_2' }, isAccountNews: true },
    [
      'Bank Account Change Under Review',
      'Bank Account Change Successful',
      'Settlements Active Banner',
    ],
  ],
  ['a review in time', review(2), ['SOH Bank Account Change Under Review']],
  [
    'a late review',
    review(3),
    ['SOH Bank Account Change Under Review Delayed: 1', 'SOH Bank Account Change Under Review'],
  ],
  [
    'a very late review',
    review(4),
    [
      'SOH Bank Account Change Under Review Delayed: 1',
      'SOH Bank Account Change Under Review Delayed: 2',
      'SOH Bank Account Change Under Review',
    ],
  ],
])('what counts as shown for %s', (_name, changes, displays) => {
  const facts = { ...QUIET, ...changes };
  // Shortens an event to its name and, if it has one, its breach number or refusal reason, as in
  // "SOH Bank Account Change Under Review Delayed: 1". The settlement property is not compared.
  const shown = listDisplays(chooseNotice(false, facts), facts, 'Unreadable').map(
    ([objectName, properties]) =>
      [objectName, properties?.slaBreach ?? properties?.failureReson].filter(Boolean).join(': '),
  );
  expect(shown).toEqual(displays);
});
