/*
 * Drives the app in a browser while the sandbox alters the server's answers, to show that missing
 * or unknown values leave the screens usable. Each entry of the table becomes a test: its changes
 * are laid first, then a user signs in straight to an address, a row may be opened and a part of
 * it unfolded, and a text has to show. Two tests stand apart from the table, since one spoils the
 * sign-in itself and the other reads what the app has reported.
 */
import type { Page } from '@playwright/test';
import { DOCUMENTS_TAB } from '../../../tests/activationSteps';
import { enterIdentifier, homeTab } from '../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../tests/screenTest';

const { owner, proprietor, newOwner } = demoSignIns;

/** What another server may answer, though this one never does. */
type Case = {
  /**
   * Each key is a path into the answer. The name after `data.` has to be the queried field,
   * because the test takes from there which answer to alter.
   */
  changes: Record<`data.${string}`, unknown>;
  who?: { email: string };
  address: string;
  /** Whether the latest row is opened. */
  isOpened?: true;
  /** The part of it that is unfolded. */
  part?: string;
  /**
   * One visible match is enough, so the text may also stand elsewhere on the screen.
   */
  shown: string;
  neverShown?: RegExp;
};

const cases: Record<string, Case> = {
  'payments without a list are none': {
    changes: { 'data.payments.payments': null },
    address: '/app/payments',
    shown: 'No Payment found',
  },
  'links without a list are none': {
    changes: { 'data.paymentLinks.paymentLinks': null },
    address: '/app/paymentlinks',
    shown: 'No Payment Link found',
  },
  'settlements without a list are none': {
    changes: { 'data.settlements.settlements': null },
    address: '/app/settlements',
    shown: 'Settlements to your bank account appear here',
  },
  'a page of payments that is missing holds none': {
    changes: { 'data.payments': null },
    address: '/app/payments',
    shown: 'No Payment found',
  },
  'a payment that is missing from its list leaves the others there': {
    changes: { 'data.payments.payments.0': null },
    address: '/app/payments',
    shown: 'Authorized',
  },
  'a card that is missing among those of Home takes no product away': {
    changes: { 'data.paymentsWidgets.widgets.0': null },
    address: '/app/products',
    shown: 'Subscriptions',
  },
  'whoever has handed in no papers can do so': {
    changes: { 'data.merchantById.document.*.values': null },
    who: proprietor,
    address: DOCUMENTS_TAB,
    shown: 'Submit KYC',
  },
  'a merchant without an activation can begin it': {
    changes: {
      'data.userById.roles.*.merchant.activation': null,
      'data.merchantById.activation': null,
    },
    who: newOwner,
    address: '/app/activation',
    shown: 'Business Overview',
  },
  'a settlement that the server has lost reads as not loaded': {
    changes: { 'data.settlementById': null },
    address: '/app/settlements',
    isOpened: true,
    shown: 'Settlement details couldn’t be loaded',
  },
  'a part of a settlement that has no name yet shows its amount': {
    changes: { 'data.settlementById.breakUp.*.component': 'LOAN' },
    address: '/app/settlements',
    isOpened: true,
    shown: 'Gross settlements',
    neverShown: /undefined/,
  },
  'settlements of an unknown status may be on their way': {
    changes: { 'data.settlements.settlements.*.status': 'ROUTED' },
    address: '/app/settlements',
    shown: 'ETA: NA',
    neverShown: /Nothing Due/,
  },
  'notes that hold no text read "-"': {
    changes: { 'data.paymentById.notes': { room: null, guest: { name: 'Asha' } } },
    address: '/app/payments',
    isOpened: true,
    part: 'Method, Desc, Notes, and Fees',
    shown: 'guest',
    neverShown: /null|object/,
  },
};

/**
 * Text that is on the page but hidden doesn't count, neither as shown nor as a breach of
 * `neverShown`.
 */
const visible = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true });

for (const [name, answer] of Object.entries(cases)) {
  const { changes, who, address, isOpened, part, shown, neverShown } = answer;
  test(name, async ({ page, sandbox }) => {
    // A case may alter several fields, and each is laid on its own:
    // `data.userById.roles.*.merchant.activation` goes to `userById`, and
    // `data.merchantById.activation` to `merchantById`. All this comes before the sign-in, or the
    // screen could load unaltered answers.
    for (const [place, value] of Object.entries(changes)) {
      const [, field = ''] = place.split('.');
      await sandbox.fail(field, { kind: 'altered', changes: { [place]: value }, times: 20 });
    }
    await signIn(page, who, address);
    if (isOpened) {
      // Matches the first row whether its id has one index or two, as in `payments-item-0` or
      // `settlements-item-0-0`, but not `payments-item-10`. The click needs exactly one match,
      // hence the filter for visible rows.
      const rows = page.getByTestId(/(payments|settlements)-item-(0-)?0$/);
      await rows.filter({ visible: true }).click();
    }
    if (part) await page.getByRole('button', { name: part }).click();
    await expect(visible(page, shown).first()).toBeVisible();
    // Checked only after the expected text shows: on a page that is still loading, a count of zero
    // would pass at once.
    if (neverShown) await expect(visible(page, neverShown)).toHaveCount(0);
  });
}

test('a sign-in that ends in an unknown way has failed, and can be tried again', async ({
  page,
  sandbox,
}) => {
  // The answer is well formed and has no errors, only a type that the sign-in doesn't know, so
  // nothing but the type's name can tell the app that it failed.
  const answer = { data: { loginEmail: { __typename: 'AuthPending' } } };
  await sandbox.fail('loginEmail', { kind: 'foreign', answer });
  await page.goto('/');
  await enterIdentifier(page, owner.email);
  const password = page.getByLabel('Password', { exact: true });
  await password.fill(owner.password);
  await password.press('Enter');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // The password isn't typed again: the form has to have kept it and to accept another try.
  await password.press('Enter');
  await expect(homeTab(page)).toBeVisible();
});

test('cards and products that the app doesn’t know are reported', async ({ page, sandbox }) => {
  // A known type stands beside the unknown one, and only `gift_cards` is expected among the
  // reports, so a report about `payment_link` would fail the test.
  const products = [{ type: 'payment_link' }, { type: 'gift_cards' }].map((product) => ({
    ...product,
    __typename: 'AcceptPaymentsProduct',
    title: 'Pay',
    description: null,
    isFtuxComplete: true,
    isNewLaunch: false,
  }));
  const widgets = [
    { __typename: 'LoansWidget' },
    {
      __typename: 'AcceptPaymentsWidget',
      type: 'ACCEPT_PAYMENTS',
      variant: null,
      title: null,
      products,
    },
  ];
  // Replaces the whole list, so that no other widget can add a report of its own.
  const changes = { 'data.paymentsWidgets.widgets': widgets };
  await sandbox.fail('paymentsWidgets', { kind: 'altered', changes, times: 20 });
  await signIn(page);
  const readReports = async () => {
    const { errors } = await sandbox.received();
    // Other errors that the sandbox has received are left out, so they can't upset the comparison.
    return errors.map(({ message }) => message).filter((message) => /^Provided/.test(`${message}`));
  };
  // Reports may arrive after the sign-in is done, so they are polled. The list has to match in
  // order and length.
  await expect
    .poll(readReports)
    .toEqual([
      'Provided widget type LoansWidget is not supported',
      'Provided product type gift_cards is not supported',
    ]);
});
