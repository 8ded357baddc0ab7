/*
 * Drives the change of a GSTIN in a browser, from the account screen through the second factor to
 * the form and back. Each test begins on the empty form with the old number on file. The outcome
 * hangs on the number entered: in these tests the one ending in Z7 holds at once, ZR goes to a
 * reviewer and ZF is refused. The sandbox also makes requests fail, get lost or wait, and the
 * account screen then shows which number is in force.
 */
import type { Page } from '@playwright/test';
import { shops } from '../../../../sandbox/scenarios/shops';
import { button, field } from '../../../../tests/formSteps';
import { fillInGstin } from '../../../../tests/gstinSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';
import { passStepUp } from '../../../../tests/stepUp';

const { secureOwner } = demoSignIns;
const OLD = shops.emberAndOak.gstin;
const CHANGED = '29ABCDE1234F1Z7';

/**
 * Matched by its ending, so anything put before it in the test id makes no difference.
 */
const changeLink = (page: Page) => page.getByTestId(/gstin-update-btn$/);
/**
 * Finds the button only while nothing is being sent, since its label reads "Saving..." during a
 * request.
 */
const update = (page: Page) => button(page, 'Update');

/** What the account screen says, which lies below. */
async function expectOnAccount(page: Page, gstin: string, link: string) {
  await expect(page.getByText(gstin, { exact: true })).toBeVisible();
  await expect(changeLink(page)).toHaveText(link);
}

// Checking the old number first gives the later comparisons a known start. The button is disabled
// at the end because neither a number nor a certificate has been entered.
test.beforeEach(async ({ page, sandbox }) => {
  await signIn(page, secureOwner);
  await button(page, 'Settings').click();
  await button(page, 'Account').click();
  await expectOnAccount(page, OLD, 'Change');
  await changeLink(page).click();
  await passStepUp(page, sandbox, secureOwner);
  await expect(update(page)).toBeDisabled();
});

test('a GSTIN that can be verified holds at once', async ({ page }) => {
  // Blanks around the number must not keep it from being accepted.
  await fillInGstin(page, ` ${CHANGED} `);
  await update(page).click();
  await expect(page.getByText('GST details changed successfully')).toBeVisible();
  await button(page, 'Okay, got it').click();
  await expectOnAccount(page, CHANGED, 'Change');

  // Up to here the number might come only from the cache that the form updated. The reload checks
  // that it outlasts the page.
  await page.reload();
  await button(page, 'Settings').click();
  await button(page, 'Account').click();
  await expectOnAccount(page, CHANGED, 'Change');
});

test('one that somebody has to look at leaves the old one in force', async ({ page }) => {
  await fillInGstin(page, '29ABCDE1234F1ZR');
  await update(page).click();
  await expect(page.getByText('Your request is submitted and under verification')).toBeVisible();
  // Closes the sheet without its button, which has to lead back to the account just the same.
  await page.keyboard.press('Escape');
  await expectOnAccount(page, OLD, 'Under Review');
});

test('a refused one stays to be corrected', async ({ page }) => {
  await fillInGstin(page, '29ABCDE1234F1ZF');
  await update(page).click();
  await expect(page.getByText('The tax office doesn’t know this GSTIN.')).toBeVisible();
  // Only the number is entered anew, so the update can succeed only if the certificate was kept.
  await field(page, 'Enter GSTIN').fill(CHANGED);
  await update(page).click();
  await expect(page.getByText('GST details changed successfully')).toBeVisible();
});

test('a second factor that has run out is given once more, and the form stays as it was', async ({
  page,
  sandbox,
}) => {
  await fillInGstin(page, CHANGED);
  // An error of the request itself, unlike the refusal above, which the server gives as an answer
  // about the number. This one offers a new verification.
  await sandbox.fail('merchantGstinUpdate', { kind: 'graphql', message: 'This took too long.' });
  await update(page).click();
  await expect(page.getByText('This took too long.')).toBeVisible();
  await button(page, 'Verify again').click();
  await passStepUp(page, sandbox, secureOwner);
  await expect(field(page, 'Enter GSTIN')).toHaveValue(CHANGED);
  await update(page).click();
  await expect(page.getByText('GST details changed successfully')).toBeVisible();
});

test('nothing is sent without a whole GSTIN and its certificate', async ({ page, sandbox }) => {
  const tooShort = page.getByText('GSTIN must be 15 characters');
  // Dropping the first character leaves 14 of 15. One press has to bring up both complaints, the
  // number's and the certificate's.
  await field(page, 'Enter GSTIN').fill(OLD.slice(1));
  await update(page).click();
  await expect(tooShort).toBeVisible();
  await expect(field(page, 'Enter GSTIN')).toBeFocused();
  await expect(page.getByText('Please upload the GSTIN certificate')).toBeVisible();
  await field(page, 'Enter GSTIN').fill(OLD);
  await expect(tooShort).toBeHidden();
  await update(page).click();
  await expect(page.getByText('Please upload the GSTIN certificate')).toBeVisible();

  await button(page, 'Back').click();
  await expectOnAccount(page, OLD, 'Change');
  const { requests } = await sandbox.received();
  // The list covers the whole test, so neither press may have sent the mutation. Here field is a
  // GraphQL field name, not the form helper.
  expect(requests.map(({ field }) => field)).not.toContain('merchantGstinUpdate');
});

// Makes one test for each way a request can end well. The last two values are what the account
// screen then shows: a number under review leaves the old one on file, with a changed link.
for (const [gstin, news, onFile, link] of [
  [CHANGED, 'GST details changed successfully', CHANGED, 'Change'],
  ['29ABCDE1234F1ZR', 'Your request is submitted and under verification', OLD, 'Under Review'],
] as const) {
  test(`a lost answer is found in the record: ${news}`, async ({ page, sandbox }) => {
    await fillInGstin(page, gstin);
    await sandbox.fail('merchantGstinUpdate', { kind: 'lost' });
    await update(page).click();
    await expect(page.getByText(news)).toBeVisible();
    await button(page, 'Okay, got it').click();
    await expectOnAccount(page, onFile, link);
  });
}

// Entering the number already on file makes the record useless as proof: it reads the same whether
// or not the request arrived. The page therefore has to admit that it got no answer, and keep the
// form.
test('of a GSTIN that was there before, a lost answer leaves open what has become', async ({
  page,
  sandbox,
}) => {
  await fillInGstin(page, OLD);
  await sandbox.fail('merchantGstinUpdate', { kind: 'network' });
  await update(page).click();
  await expect(page.getByText('We got no answer')).toBeVisible();
  await expect(field(page, 'Enter GSTIN')).toHaveValue(OLD);
});

test('an answer that comes after the merchant has left is told where they are', async ({
  page,
  sandbox,
}) => {
  await fillInGstin(page, CHANGED);
  // Held before the press, so that the account screen can be seen with the old number while the
  // request is still under way.
  const answer = await sandbox.hold('merchantGstinUpdate');
  await update(page).click();
  await expect(button(page, 'Saving...')).toBeDisabled();
  await button(page, 'Back').click();
  await expectOnAccount(page, OLD, 'Change');
  await answer.release();
  await expectOnAccount(page, CHANGED, 'Change');
  await expect(page.getByText('Request for a new GSTIN: done')).toBeVisible();
  // The sheet belongs to the form that was left, so the short notice takes its place.
  await expect(page.getByText('GST details changed successfully')).toBeHidden();
});
