/*
 * Checks at which page `findStartPage` lets a merchant go on, given a record and, in some cases,
 * the PANs that still wait for a name. The fixtures build on each other, from a bare overview up
 * to a company with a checked owner, so that a case has to spell out only what it lacks or adds.
 */
import { expect, test } from 'vitest';
import type { ActivationData } from '#/graphql/ActivationData';
import {
  findStartPage,
  joinPans,
  type OnboardingPage,
  OnboardingPagesEnum,
} from './onboardingPages';

const { BUSINESS_OVERVIEW, BUSINESS_ADDRESS_DETAILS, PAN_DETAILS, BANK_ACCOUNT_DETAILS } =
  OnboardingPagesEnum;

const field = (value: string) => ({ value });
const overview = {
  billingLabel: field('Cycle Works'),
  type: field('PROPRIETORSHIP'),
  parentCategory: field('shops'),
  subCategory: field('books'),
};
const registered = {
  line1: field('4 Hill Road'),
  zipCode: field('400053'),
  city: field('Mumbai'),
  state: field('MH'),
};
const business = { ...overview, address: { registered } };
/**
 * An LLP is asked for a PAN of its own besides the owner's, which the proprietorship above is not.
 */
const company = { ...business, type: field('LLP'), name: field('Cycle Works LLP') };
const pan = field('ABCPK4321K');
const verified = { panVerificationStatus: 'VERIFIED', name: field('Asha Menon') };
/**
 * A pending PAN lets the merchant pass, unlike a pending bank account: that page counts as filled
 * only with 'VERIFIED'.
 */
const pending = { ...verified, panVerificationStatus: 'PENDING' };
const bank = { verificationStatus: 'VERIFIED' };

// Each row holds the title, the record, the page expected and, if need be, the PANs without a
// name. `joinPans` trims and capitalises, so 'abcpk4321k ' equals the PAN in the record and holds
// the merchant back, while 'BBBPL4321K' does not. Some rows include a verified bank account
// although an earlier page lacks something, to show that the first gap decides.
test.each<[string, object, OnboardingPage, string?]>([
  ['nobody has said anything', {}, BUSINESS_OVERVIEW],
  ['only the overview is missing', { business: { address: { registered } } }, BUSINESS_OVERVIEW],
  [
    'a line of business is looked into, and undescribed',
    { business, activation: { flow: { domestic: 'GREYLIST' } } },
    BUSINESS_OVERVIEW,
  ],
  ['the address is missing', { business: overview, bank }, BUSINESS_ADDRESS_DETAILS],
  ['no PAN was checked', { business, bank }, PAN_DETAILS],
  [
    'the PAN was refused',
    { business, stakeholder: { panVerificationStatus: 'FAILED' } },
    PAN_DETAILS,
  ],
  [
    'nobody has confirmed the name on the PAN',
    { business, stakeholder: { panVerificationStatus: 'VERIFIED' } },
    PAN_DETAILS,
  ],
  [
    'the name belongs to another PAN',
    { business, stakeholder: { ...verified, pan } },
    PAN_DETAILS,
    joinPans({ promoterPan: 'abcpk4321k ', companyPan: '' }),
  ],
  [
    'the name belongs to the PAN that has stayed',
    { business, stakeholder: { ...verified, pan } },
    BANK_ACCOUNT_DETAILS,
    joinPans({ promoterPan: 'BBBPL4321K', companyPan: '' }),
  ],
  ['the PAN is still being checked', { business, stakeholder: pending }, BANK_ACCOUNT_DETAILS],
  ['a company’s own PAN is missing', { business: company, stakeholder: verified }, PAN_DETAILS],
  [
    'a company’s own PAN was refused',
    {
      business: company,
      stakeholder: verified,
      document: { businessPan: { verificationStatus: 'NOT_MATCHED' } },
    },
    PAN_DETAILS,
  ],
  [
    'both PANs of a company were found',
    {
      business: company,
      stakeholder: verified,
      document: { businessPan: { verificationStatus: 'VERIFIED' } },
    },
    BANK_ACCOUNT_DETAILS,
  ],
  [
    'the account is still being checked',
    { business, stakeholder: verified, bank: { verificationStatus: 'PENDING' } },
    BANK_ACCOUNT_DETAILS,
  ],
  [
    'all is there, and somebody looks into it',
    { business, stakeholder: verified, bank, activation: { status: 'UNDER_REVIEW' } },
    BANK_ACCOUNT_DETAILS,
  ],
  [
    'all is there',
    { business, stakeholder: verified, bank, activation: { status: 'P2PM_ACTIVATED' } },
    OnboardingPagesEnum.PAYMENT_HANDLE_DETAILS,
  ],
])('a merchant goes on where something is missing: %s', (_case, record, page, unnamedPans) => {
  // The cast is needed because the rows hold only those parts of a record that matter to them.
  expect(findStartPage(record as ActivationData, unnamedPans)).toBe(page);
});
