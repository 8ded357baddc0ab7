/*
 * Plays the change of the login email in a browser against a sandbox server. Each test starts on
 * the form, after sign-in and step-up. The tests cover the whole way to the opened link, a refused
 * address, a lost answer and an answer that comes after the form was left.
 */
import type { Page } from '@playwright/test';
import { askForEmailChange, emailChangeSwitch } from '../../../../tests/emailChange';
import { button, field, tab } from '../../../../tests/formSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';
import { passStepUp } from '../../../../tests/stepUp';

const { owner, secureOwner } = demoSignIns;
const ADDRESS = 'vidya@elsewhere.example';

const proceed = (page: Page) => button(page, 'Proceed');

async function fillIn(page: Page, address: string) {
  await field(page, 'New email').fill(address);
  await field(page, 'Confirm new email').fill(address);
}

// The switch is set before signing in, and the step-up has to be passed before the form can be
// filled in.
test.beforeEach(async ({ page, sandbox }) => {
  await sandbox.remoteConfig(emailChangeSwitch);
  await signIn(page, secureOwner);
  await askForEmailChange(page);
  await passStepUp(page, sandbox, secureOwner);
  await expect(proceed(page)).toBeDisabled();
});

test('the new address counts once its link was opened', async ({ page, sandbox }) => {
  // Enter in a valid first field moves the focus to the second one.
  await field(page, 'New email').fill(ADDRESS);
  await field(page, 'New email').press('Enter');
  await expect(field(page, 'Confirm new email')).toBeFocused();
  // This address is well formed but differs, so the button stays disabled at once, while the
  // message is expected only after the field is left.
  await field(page, 'Confirm new email').fill('vidya@else.example');
  await expect(proceed(page)).toBeDisabled();
  await field(page, 'Confirm new email').blur();
  await expect(page.getByText('Confirm new email should match with email')).toBeVisible();
  await field(page, 'Confirm new email').fill(ADDRESS);
  await page.getByRole('checkbox').click();
  await proceed(page).click();

  await expect(page.getByText(`sent to ${ADDRESS}`)).toBeVisible();
  await expect(page.getByText(`We'll deactivate ${secureOwner.email}`)).toBeVisible();
  await button(page, 'Okay, got it').click();
  await expect(proceed(page)).toBeHidden();

  const { requests, messages } = await sandbox.received();
  // The ticked box must arrive as shouldUpdateContactEmail, and the second typing is not sent.
  expect(requests.find(({ field }) => field === 'merchantEmailUpdate')?.variables).toEqual({
    updatedEmail: ADDRESS,
    shouldUpdateContactEmail: true,
  });
  const message = messages.at(-1);
  expect(message?.to).toBe(ADDRESS);

  // Opening the link from the message is what makes the new address count; the screens are looked
  // at only afterwards.
  await page.request.get(`${sandbox.url}${message?.link}`);
  await button(page, 'Close').click();
  await button(page, 'Settings').click();
  await expect(page.getByText(ADDRESS)).toBeVisible();
  await page.goto('/app/profile');
  await expect(page.getByText(ADDRESS)).toHaveCount(2);
});

test('an address that somebody else has is refused, and another one can follow', async ({
  page,
}) => {
  await fillIn(page, owner.email);
  await proceed(page).click();
  await expect(page.getByText('The email has already been taken.')).toBeVisible();
  // A refusal keeps what was typed, so the owner can correct it in place.
  await expect(field(page, 'New email')).toHaveValue(owner.email);
  await fillIn(page, ADDRESS);
  await proceed(page).click();
  await expect(page.getByText('Check your email')).toBeVisible();
});

test('after a lost answer, the new inbox tells', async ({ page, sandbox }) => {
  await fillIn(page, ADDRESS);
  // The request gets through and only its answer is lost, which is why a message to the new
  // address is still expected below.
  await sandbox.fail('merchantEmailUpdate', { kind: 'lost' });
  await proceed(page).click();
  await expect(page.getByText('If our email is in your new inbox, it’s done.')).toBeVisible();
  expect((await sandbox.received()).messages.at(-1)?.to).toBe(ADDRESS);
});

test('an answer that comes after the owner has left opens nothing, and is told', async ({
  page,
  sandbox,
}) => {
  await fillIn(page, ADDRESS);
  // Holding the answer keeps the request under way while the owner goes back to Home.
  const answer = await sandbox.hold('merchantEmailUpdate');
  await proceed(page).click();
  await expect(button(page, 'Proceeding..')).toBeDisabled();
  await button(page, 'Back').click();
  await button(page, 'Close').click();
  await expect(tab(page, 'Home')).toBeVisible();
  await answer.release();
  // Waits until the app has dealt with the late answer. Without this, the check that no sheet is
  // open could pass simply because nothing had happened yet.
  await expect
    .poll(async () => (await sandbox.received()).events.map(({ actionName }) => actionName))
    .toContain('Submitted');
  await expect(page.getByText('Request for a new login email: done')).toBeVisible();
  await expect(tab(page, 'Home')).toBeVisible();
  await expect(page.getByText('Check your email')).toBeHidden();
});
