/*
 * Plays the tab for PANs, names and addresses in a browser, for owners who signed up in two ways:
 * newOwner gets a Save & Next button here, phoneOwner a Submit button. The tests fill the form by
 * its labels, press the button, and then check both the screen and the saves that the sandbox has
 * received. Each test signs in afresh through openDetails.
 */
import type { Page } from '@playwright/test';
import { readSaves } from '../../../../tests/activationSteps';
import { button, choose, field, fillIn, tab } from '../../../../tests/formSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const sameAddress = (page: Page) =>
  page.getByRole('checkbox', { name: 'Operational address is the same as above' });

/**
 * Waits for the billing label, a field that both kinds of owner see, so that no test types before
 * the form is there.
 */
async function openDetails(page: Page, who: 'newOwner' | 'phoneOwner') {
  await signIn(page, demoSignIns[who]);
  await page.goto('/app/activation?tab=businessDetails');
  await expect(field(page, 'Billing Label')).toBeVisible();
}

test('a business that works elsewhere has two addresses', async ({ page, sandbox }) => {
  await openDetails(page, 'newOwner');
  await expect(sameAddress(page)).toBeChecked();
  // Only the street and the pincode are typed. The pincode 560038 brings the city and the state,
  // which the next two lines wait for.
  await fillIn(page, { 'Building number, area, street': '1 MG Road', Pincode: '560038' });
  await expect(field(page, 'City')).toHaveValue('Bengaluru');
  await expect(button(page, 'Select State, Karnataka')).toBeVisible();

  await sameAddress(page).click();
  // With the box unticked there are two cards with the same labels. The operational address comes
  // second, hence last().
  await field(page, 'Building number, area, street').last().fill('7 Ring Road');
  await field(page, 'Pincode').last().fill('110001');
  await choose(page, 'Select State', 'Delhi');
  await field(page, 'City').last().fill('New Delhi');
  await button(page, 'Save & Next').click();

  // The missing PAN keeps the merchant on the tab, but the addresses are saved all the same. The
  // box must stay unticked after that save, or the second address would vanish from the screen.
  await expect(page.getByText('Enter a PAN of 10 characters only').first()).toBeVisible();
  await expect(sameAddress(page)).not.toBeChecked();
  // States are chosen by name and saved by code: Karnataka becomes KA and Delhi becomes DL.
  const createAddress = (line1: string, state: string, city: string, zipCode: string) => ({
    line1: { value: line1 },
    state: { value: state },
    city: { value: city },
    zipCode: { value: zipCode },
  });
  const address = {
    registered: createAddress('1 MG Road', 'KA', 'Bengaluru', '560038'),
    operation: createAddress('7 Ring Road', 'DL', 'New Delhi', '110001'),
  };
  expect(await readSaves(sandbox)).toEqual([{ business: { address } }]);
});

test('customers see the name of the business unless it has chosen another', async ({ page }) => {
  await openDetails(page, 'newOwner');
  await fillIn(page, { 'Business Name': 'Lotus and Loom', 'Authorized Signatory Name': 'Asha' });
  await expect(field(page, 'Billing Label')).toHaveValue('Lotus and Loom');

  // Whoever goes straight to the label types over the proposal.
  await fillIn(page, { 'Billing Label': '', 'Business Name': 'Cycle Works' });
  await field(page, 'Billing Label').click();
  // The click has to select the whole proposal, as typing would otherwise add to it: "Cycles" must
  // replace "Cycle Works". The selection may come a moment after the click, so it is polled.
  await expect.poll(() => page.evaluate(() => getSelection()?.toString())).toBe('Cycle Works');
  await page.keyboard.type('Cycles');
  await expect(field(page, 'Billing Label')).toHaveValue('Cycles');

  // A label that differs from the proposal is the merchant's own, and a later change of the name
  // leaves it alone.
  await fillIn(page, { 'Billing Label': 'Loom', 'Business Name': 'Lotus' });
  await field(page, 'Business Name').blur();
  await expect(field(page, 'Billing Label')).toHaveValue('Loom');
});

test('nothing is submitted before there is enough to submit', async ({ page, sandbox }) => {
  await openDetails(page, 'phoneOwner');
  await button(page, 'Submit').click();
  await expect(page.getByText(/^Business Overview haven’t been saved/)).toBeVisible();

  await tab(page, 'Business Overview').click();
  await choose(page, 'Business Type', 'Individual');
  await choose(page, 'Business Category', 'Healthcare');
  await fillIn(page, { 'Business Model': 'We mix remedies', 'Contact Name': 'Wasim Khan' });
  await button(page, 'Save & Next').click();
  // An individual has no business name and just one address, so neither that field nor the box
  // about a second address is shown.
  await expect(field(page, 'Business Name')).toBeHidden();
  await expect(sameAddress(page)).toBeHidden();

  // A label of one space counts as empty. It does not stand in the way of the proposal, which
  // becomes "Wasim Khan" once the name is typed below.
  await fillIn(page, { 'Billing Label': ' ', 'Authorized Signatory PAN': 'ABCPE1234F' });
  await button(page, 'Submit').click();
  await expect(page.getByText(/^Please fill the remaining details/)).toBeVisible();
  await expect(field(page, 'Authorized Signatory Name')).toBeFocused();
  // The one save is that of the overview tab. The incomplete submission sent nothing.
  expect(await readSaves(sandbox)).toHaveLength(1);

  await fillIn(page, { 'Authorized Signatory Name': 'Wasim Khan' });
  // The refusal is set up only now, since the save of the overview tab above uses the same form
  // and has to succeed.
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'refusal', message: 'Not today' });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(field(page, 'Billing Label')).toHaveValue('Wasim Khan');
  await expect(button(page, 'Submit')).toBeEnabled();
});

test('a PAN that nobody knows is said to be wrong before the next tab', async ({ page }) => {
  await openDetails(page, 'newOwner');
  await fillIn(page, {
    'Business PAN': 'ABCCE1234F',
    'Business Name': 'Cycle Works',
    'Authorized Signatory PAN': 'AAAPF1111F',
    'Authorized Signatory Name': 'Kabir Das',
    'Building number, area, street': '7, Church Street',
    Pincode: '560038',
  });
  // The city arrives after the pincode is typed. Pressing the button sooner could save a tab that
  // is not yet full.
  await expect(field(page, 'City')).toHaveValue('Bengaluru');
  await button(page, 'Save & Next').click();
  await expect(
    page.getByText("The given PAN number doesn't exist. Try again.", { exact: true }),
  ).toBeInViewport();
  await expect(tab(page, 'Business Details')).toHaveAttribute('aria-selected', 'true');
  // Nothing has changed since the first press, so this one sends no update and goes straight on,
  // although the PAN is still refused.
  await button(page, 'Save & Next').click();
  await expect(tab(page, 'Contact Details')).toHaveAttribute('aria-selected', 'true');
});
