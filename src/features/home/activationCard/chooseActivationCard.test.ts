/*
 * Checks which card the chooser picks for a merchant's state. A large table pairs situations with
 * expected cards, a smaller one moves the received total along a single limit, and the last test
 * covers a breach without a total and a limit that isn't known. The builders fill in only the
 * fields a case is about, and `choose` shortens the result to a string, so texts and pictures are
 * compared only where the last test looks at the text. Time stands still at `NOW`, from which
 * `daysAgo` counts back.
 */
import { expect, test } from 'vitest';
import type { ActivationData, MerchantEscalations } from '#/graphql/ActivationData';
import { type ActivationFacts, chooseActivationCard } from './chooseActivationCard';

const NOW = new Date('2027-03-20T12:00:00Z');

/**
 * Both the record and its activation may be missing in the query's type, so each level is stripped
 * of null separately.
 */
type Activation = NonNullable<NonNullable<ActivationData>['activation']>;
type Merchant = {
  role?: string;
  isFundsOnHold?: boolean;
  type?: string;
  line1?: string;
  pan?: string;
};

/** An owner's record that holds what a case is about, and nothing else. */
function createRecord(activation: Partial<Activation> = {}, merchant: Merchant = {}) {
  // The default role is one in charge, so a case reaches the colleague's cards only when it names
  // another role.
  const { role = 'OWNER', isFundsOnHold = false, type, line1, pan } = merchant;
  // The cast goes through `unknown` because most of the record is left out. If the chooser starts
  // to read another field, it finds undefined here until the builder sets it.
  return {
    role,
    isFundsOnHold,
    activation,
    business: { type: { value: type }, address: { registered: { line1: { value: line1 } } } },
    stakeholder: { panVerificationStatus: pan },
  } as unknown as ActivationData;
}

const money = (value: number) => ({ value, currency: { code: 'INR' } });

/** All in rupees. */
function createEscalations(limit: number, breachedWith?: number) {
  // `getLimitUse` looks for the key `amount`, so without a breach the key has to be absent;
  // spreading undefined adds nothing. Rupees become paise here: a limit of 15,000 is stored as
  // 1,500,000.
  return {
    __typename: breachedWith
      ? 'MerchantActivationEscalationsBreached'
      : 'MerchantActivationEscalationsNotBreached',
    transactionLimit: { paymentLimit: money(limit * 100) },
    ...(breachedWith && { amount: money(breachedWith * 100) }),
  } as unknown as MerchantEscalations;
}

/** The card's main traits: its title, where a press leads, and its strip. */
function choose(activationData: ActivationData, facts: Partial<ActivationFacts> = {}) {
  // `facts` is spread last, so a case can override the defaults as well as add to them.
  const card = chooseActivationCard({
    activationData,
    now: NOW,
    maxVisibilityDays: 15,
    ...facts,
  });
  // Names of cards drawn elsewhere, and undefined for no card, pass through as they are.
  if (typeof card !== 'object') return card;
  // The heading wins because it is what the merchant sees. The namespace is dropped:
  // 'onboardingWidget.currentLimit' becomes 'currentLimit'.
  const title = (card.heading ?? card.title).split('.')[1];
  return [title, card.action, card.strip].filter(Boolean).join(' ');
}

/**
 * A blocked merchant is turned away. A lookalike isn't, but it doesn't count as passed either, so
 * even with payments it gets `getRemainingDetailsCard` instead of `getLimitCard`.
 */
const BLOCKED = { isMatch: true, isUnderReview: false };
const LOOKALIKE = { isMatch: true, isUnderReview: true };
const LIMITED = {
  status: 'INSTANTLY_ACTIVATED',
  milestone: 'L1_COMPLETED',
  isActivated: true,
} as const;
/**
 * The finished second milestone means that no forms are left, so these cases fall through to
 * `getReviewCard` unless an earlier check catches them.
 */
const SENT = { milestone: 'L2_COMPLETED', isFormSubmitted: true } as const;
const ACTIVATED = { ...SENT, status: 'ACTIVATED', isActivated: true } as const;
const MCC_PENDING = { ...SENT, status: 'ACTIVATED_MCC_PENDING', isActivated: true } as const;
/**
 * The extra second puts the moment just past a full number of days, and `differenceInDays` drops
 * the fraction. With 15 days allowed, 15 is not more than the maximum and still shows the card,
 * while 16 hides it.
 */
const daysAgo = (days: number) =>
  new Date(NOW.getTime() - days * 24 * 60 * 60 * 1000 - 1000).toISOString();

type Case = [
  situation: string,
  activation: Partial<Activation>,
  merchant: Merchant,
  facts: Partial<ActivationFacts>,
  card: string | undefined,
];

// The chooser's order of checks decides many of these cases. The first one was activated 100 days
// ago and would show nothing, but the open question about the bank account is tested earlier, and
// before the GSTIN. Amounts in `received` are paise: 500,000 is ₹5,000, so that colleague is below
// the limit of ₹15,000, while a breach with exactly 15,000 already counts as reaching it.
test.each<Case>([
  [
    'both updates wait for an answer',
    { ...ACTIVATED, paymentsActivatedAt: daysAgo(100) },
    {},
    { isBankAccountAsked: true, isGstinAsked: true },
    'bankAccountAsked',
  ],
  ['a GSTIN waits for an answer', ACTIVATED, {}, { isGstinAsked: true }, 'gstinAsked'],
  ['activated 16 days ago', { ...ACTIVATED, paymentsActivatedAt: daysAgo(16) }, {}, {}, undefined],
  [
    'activated 15 days ago',
    { ...ACTIVATED, paymentsActivatedAt: daysAgo(15) },
    {},
    {},
    'accountActivatedTitleText acknowledge positive',
  ],
  ['something is on its way', LIMITED, {}, { isLoading: true }, 'loading'],

  [
    'a colleague of a shop without payments',
    {},
    { role: 'OPERATIONS' },
    {},
    'roleNotSupportedTitle warning',
  ],
  [
    'a colleague below the limit',
    LIMITED,
    { role: 'SUPPORT' },
    { escalations: createEscalations(15_000), received: 500_000 },
    'accountKycUnderReview warning',
  ],
  [
    'a colleague at the limit',
    LIMITED,
    { role: 'OPERATIONS' },
    { escalations: createEscalations(15_000, 15_000) },
    'roleNotSupportedTitle negative',
  ],
  [
    'a colleague while the line of business is looked into',
    MCC_PENDING,
    { role: 'OPERATIONS' },
    {},
    'roleNotSupportedActivatedMccTitle positive',
  ],
  [
    'a colleague while the company waits',
    { ...SENT, status: 'NEEDS_CLARIFICATION', isActivated: true },
    { role: 'OPERATIONS' },
    {},
    'roleNotSupportedNeedsClarificationTitle',
  ],
  ['a colleague of an activated shop', ACTIVATED, { role: 'SUPPORT' }, {}, undefined],

  [
    'qualified while nobody is let in',
    { ...SENT, status: 'KYC_QUALIFIED_UNACTIVATED' },
    {},
    { isOnboardingPaused: true },
    'unqualifiedKycTitle',
  ],
  [
    'under review in the pause',
    { ...SENT, status: 'UNDER_REVIEW' },
    {},
    { isOnboardingPaused: true },
    'accountKycUnderReview reviewDetails',
  ],
  ['new in the pause', {}, {}, { isOnboardingPaused: true }, 'onboardingPausedTitle completeKyc'],
  [
    'activated in the pause',
    ACTIVATED,
    {},
    { isOnboardingPaused: true },
    'accountActivatedTitleText acknowledge positive',
  ],
  [
    'known from another business',
    { milestone: 'L1_COMPLETED', dedupe: BLOCKED },
    {},
    {},
    'businessNotSupportedTitleText contactSupport',
  ],
  [
    'paid by UPI only',
    { status: 'P2PM_ACTIVATED', milestone: 'P2PM' },
    {},
    { upiLimit: 300_000 },
    'acceptPaymentDescription',
  ],
  [
    'a PAN is being checked',
    { milestone: 'L1_COMPLETED' },
    { type: 'UNREGISTERED', pan: 'PENDING' },
    {},
    'completeAccountActivation startForms',
  ],
  [
    'not let in at once',
    { milestone: 'L1_COMPLETED', dedupe: LOOKALIKE },
    {},
    {},
    'completeAccountActivation completeKyc',
  ],

  ['nothing told yet', {}, {}, {}, 'activateYourAccount startForms'],
  [
    'turned away',
    { ...SENT, status: 'REJECTED' },
    {},
    {},
    'businessNotSupportedTitleTextAfterL2 contactSupport',
  ],
  [
    'all sent, and past every limit',
    { ...SENT, status: 'UNDER_REVIEW', isHardLimitReached: true },
    {},
    {},
    'merchantHardLimitReachedTitle positive',
  ],
  [
    'under review',
    { ...SENT, status: 'UNDER_REVIEW' },
    {},
    {},
    'accountKycUnderReview reviewDetails',
  ],
  [
    'under review after a question',
    { ...SENT, status: 'UNDER_REVIEW', activationStatusChangeLogs: ['NEEDS_CLARIFICATION'] },
    {},
    {},
    'submittedClarificationTitleText reviewDetails',
  ],
  [
    'under review, and like another',
    { ...SENT, status: 'UNDER_REVIEW', dedupe: LOOKALIKE },
    {},
    {},
    'accountKycUnderReview reviewDetails',
  ],
  ['sent, without a status', SENT, {}, {}, 'accountKycUnderReview reviewDetails'],
  [
    'settlements held back, though all was read',
    { ...ACTIVATED, activationStatusChangeLogs: ['ACTIVATED_MCC_PENDING'] },
    { isFundsOnHold: true },
    { isAcknowledged: true },
    'fundsOnHoldTitle contactSupport',
  ],
  [
    'asked for more',
    { ...SENT, status: 'NEEDS_CLARIFICATION' },
    {},
    {},
    'clarificationRequiredTitle answerQuestions negative',
  ],
  ['activated, and read', ACTIVATED, {}, { isAcknowledged: true }, undefined],
  [
    'activated, and read, with news',
    ACTIVATED,
    {},
    { isAcknowledged: true, upiNews: 'success' },
    'upiNews',
  ],
  [
    'a line of business is looked into',
    MCC_PENDING,
    {},
    {},
    'submittedL2ActivatedMccTitle positive',
  ],
  [
    'the same, with news',
    MCC_PENDING,
    {},
    { upiNews: 'pending' },
    'submittedL2ActivatedMccTitle acknowledge positive',
  ],

  [
    'a line of business needs papers first',
    { flow: { domestic: 'GREYLIST', international: null } },
    {},
    {},
    'accountL2MinLimitNotBreachedTitle submitRemainingDetails',
  ],
  [
    'a wrong PAN',
    {},
    { type: 'UNREGISTERED', pan: 'NOT_MATCHED' },
    {},
    'accountL2MinLimitNotBreachedTitle submitRemainingDetails',
  ],
  [
    'like another, and paid',
    { ...LIMITED, dedupe: LOOKALIKE },
    {},
    { escalations: createEscalations(15_000), received: 100 },
    'currentLimit submitRemainingDetails',
  ],
])('%s', (_situation, activation, merchant, facts, card) => {
  // `toBe` is enough, since `choose` gives a string or undefined.
  expect(choose(createRecord(activation, merchant), facts)).toBe(card);
});

// Each threshold is tested on both sides. The warning starts 3,000 below the limit, at 47,000, so
// 46,999.99 has no strip yet; 50,000 itself is a breach, and 0 has a card of its own.
test.each([
  [0, 'accountL1CompleteNoPaymentReceivedTitle completeKyc'],
  [20_000, 'currentLimit completeKyc'],
  [46_999.99, 'currentLimit completeKyc'],
  [47_000, 'currentLimit completeKyc warning'],
  [49_999.99, 'currentLimit completeKyc warning'],
  [50_000, 'hasSubmittedL1BreachedLimitTitle completeKyc negative'],
])('₹%d of ₹50000 received', (rupees, card) => {
  // The escalation is not marked as breached, so the total alone decides, even in the last row.
  // Rounding is needed because a product such as 46,999.99 × 100 may not come out whole in
  // floating point.
  const facts = { escalations: createEscalations(50_000), received: Math.round(rupees * 100) };
  expect(choose(createRecord(LIMITED), facts)).toBe(card);
});

test('a breached limit counts without a total, and an unknown one is neither breached nor 0', () => {
  const record = createRecord(LIMITED);
  // `received` is left out, so the total can only come from the escalation: 15,200 against 15,000.
  expect(choose(record, { escalations: createEscalations(15_000, 15_200) })).toBe(
    'hasSubmittedL1BreachedLimitTitle completeKyc negative',
  );
  // Without escalations there is no limit to measure the ₹9,000 against. An owner's card comes
  // from `getLimitCard` or `getRemainingDetailsCard`, depending on the dedupe, and a colleague's
  // from `getColleagueCard`; all have to agree on the text.
  for (const role of ['OWNER', 'OPERATIONS']) {
    for (const dedupe of [null, LOOKALIKE]) {
      const card = chooseActivationCard({
        activationData: createRecord({ ...LIMITED, dedupe }, { role }),
        received: 900_000,
        now: NOW,
        maxVisibilityDays: 15,
      });
      expect(card).toMatchObject({
        text: 'onboardingWidget.completeAccountActivationDidNotBreachLimitSubtitle',
      });
      // The key itself must be absent, because its presence puts amounts and a bar in the title's
      // place.
      expect(card).not.toHaveProperty('limitUse');
    }
  }
});
