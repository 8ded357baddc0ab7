/*
 * Takes each type of business through the activation forms with the app's own form code, against
 * the sandbox. Every step reads the record, fills in a tab, finds the errors and saves, and the
 * record that comes back is the start of the next step. So the test shows that what a form asks
 * for, what it sends and what counts as filled agree with each other.
 */
import { expect, test } from 'vitest';
import { getL1Outcome } from '#/features/activation/outcomes/l1Outcome';
import {
  type ActivationUpdate,
  toActivationUpdate,
} from '#/features/activation/record/activationFields';
import { getOfferedTabs, isAsked, isTabFilled } from '#/features/activation/record/activationTabs';
import { BUSINESS_TYPES } from '#/features/activation/record/businessTypes';
import {
  createBankTabRules,
  getBankUpdate,
  readBankDetails,
} from '#/features/activation/tabs/bankForm';
import {
  createDetailsRules,
  getDetailsUpdate,
  readDetails,
} from '#/features/activation/tabs/detailsForm';
import { MERCHANT_ACTIVATION_MUTATION } from '#/graphql/activationFormDocuments';
import type { Translate } from '#/i18n/i18n';
import { findErrors } from '#/shared/forms/findErrors';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();
/**
 * Gives back the key as its own translation, since the rules need a function for their messages
 * and no wording is checked here.
 */
const t = ((key: string) => key) as Translate;

async function save(update: ActivationUpdate) {
  const { data } = await client.ask(MERCHANT_ACTIVATION_MUTATION, update);
  return data?.merchantActivationDetailsUpdate.merchant ?? null;
}

/**
 * Builds the field names from the place: Registered gives businessRegisteredAddress,
 * businessRegisteredState and so on.
 */
const writeAddress = (place: 'Registered' | 'Operation') => ({
  [`business${place}Address`]: '7, Church Street',
  [`business${place}State`]: 'KA',
  [`business${place}City`]: 'Bengaluru',
  [`business${place}Pin`]: '560001',
});

test.each(BUSINESS_TYPES)(
  '$label: who fills in what is asked gets to payments, and on to the bank',
  async ({ value: type }) => {
    await client.signIn(demoSignIns.newOwner);
    let record = await save(
      toActivationUpdate({
        businessType: type,
        businessSubcategory: 'books',
        businessModel: 'We sell books',
        businessWebsite: '',
      }),
    );
    expect(isTabFilled(record, 'businessOverview')).toBe(true);

    // What the record already holds comes first, so the values below win over it. A field that
    // isn't asked of this type spreads false, which adds nothing. An unregistered business gives
    // the address where it works, the others their registered one.
    const details = {
      ...readDetails(record),
      ...writeAddress(type === 'UNREGISTERED' ? 'Operation' : 'Registered'),
      ...(isAsked('companyPan', type) && { companyPan: 'ABCCE1234F' }),
      ...(isAsked('businessName', type) && { businessName: 'Cycle Works' }),
      promoterPan: 'ABCPE1234F',
      promoterPanName: 'Kabir Das',
      billingLabel: 'Cycle Works',
    };
    // The update is made from the details together with their errors, as the form itself would
    // have found them.
    record = await save(
      getDetailsUpdate(record, details, findErrors(createDetailsRules(t, type), details)),
    );
    expect(isTabFilled(record, 'businessDetails')).toBe(true);

    // The milestone is saved by itself once the details are in. The record it returns decides the
    // outcome and whether the bank's tab is offered.
    record = await save({ activationFormMilestone: 'L1_COMPLETED' });
    expect(getL1Outcome(record)).toBe('paymentsEnabled');
    expect(getOfferedTabs(record, true)).toContain('bankAndCompanyDetails');

    // The company number is given for the types that are asked for it, and hasNoGstin stands in
    // for a tax number.
    const bank = {
      ...readBankDetails(record),
      bankAccountNumber: '123456789012',
      ifsc: 'KESB0000123',
      ...(isAsked('cin', type) && { cin: 'U12345KA2020PTC123456' }),
      hasNoGstin: true,
    };
    record = await save(getBankUpdate(record, bank, findErrors(createBankTabRules(t, type), bank)));
    expect(isTabFilled(record, 'bankAndCompanyDetails')).toBe(true);
  },
);
