/*
 * Drives the payment handle page in a browser, with a sandbox that can hold or fail the server's
 * answers and shows what was sent. Both tests start signed in, with bank details entered and the
 * handle "paperlanterns" on show. The first goes through the editor's refusals to a save; the
 * second goes through the preview and on to the remaining forms.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../../tests/catchUp';
import { button, fillIn, tab } from '../../../../tests/formSteps';
import { homeTab } from '../../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

/**
 * A locator is resolved at each use, so calling this again after the editor has redrawn finds the
 * current field.
 */
const name = (page: Page) => page.getByRole('textbox', { name: 'tirrel.me/@' });

// The closing wait makes sure that a test starts on the handle page and not while the bank details
// are still on their way.
test.beforeEach(async ({ page }) => {
  await signIn(page, demoSignIns.justActivated, '/?guided-onboarding');
  await fillIn(page, { 'Account Number': '50100012345678', 'IFSC Code': 'KESB0000123' });
  await button(page, 'Continue').click();
  await expect(page.getByTestId(/ph-text-input$/)).toHaveText('paperlanterns');
});

test('the link gets a name that is free, and then the merchant is done', async ({
  page,
  sandbox,
}) => {
  await button(page, 'Edit').click();
  await expect(page.getByText(/are available$/)).toBeVisible();
  await expect(button(page, 'Save')).toBeDisabled();
  // 'a b' has three characters and so is too short as well, but the fault about characters is
  // looked for first. 'LotusAndLoom' passes both local checks and fails on the server's answer.
  for (const [text, fault] of [
    ['ab', 'Handle should have at least 4 characters'],
    ['a b', 'Only alphabets & numbers are allowed'],
    ['LotusAndLoom', '@LotusAndLoom is not available'],
  ] as const) {
    await name(page).fill(text);
    await expect(page.getByText(fault)).toBeVisible();
    await expect(button(page, 'Save')).toBeDisabled();
  }

  // The answer about the first name comes when the field holds another.
  const lateAnswer = await sandbox.hold('merchantPaymentHandleAvailability');
  // The poll waits until the question has really been sent. Filling in the next name sooner would
  // cancel the pending timer, and there would be no late answer to test.
  await name(page).fill('paperlamps');
  await expect
    .poll(async () => (await sandbox.received()).requests.at(-1)?.variables)
    .toEqual({ paymentHandleSlug: '@paperlamps' });
  await name(page).fill('lotusandloom');
  await expect(page.getByText('@lotusandloom is not available')).toBeVisible();
  await lateAnswer.release();
  // Save is disabled before the late answer too, so a check right after the release could pass
  // without that answer having arrived.
  await catchUp(page);
  await expect(button(page, 'Save')).toBeDisabled();

  // The editor trims the blanks, so this is the name 'paperlamps'.
  await name(page).fill(' paperlamps ');
  await sandbox.fail('merchantPaymentHandleUpdate', { kind: 'refusal', message: 'Just taken' });
  await button(page, 'Save').click();
  await expect(page.getByText('Just taken')).toBeVisible();
  // The refusal left the editor open with its draft, so the same name can be sent again.
  await button(page, 'Save').click();
  await expect(page.getByText('Your Tirrel link is updated')).toBeVisible();
  await expect(page.getByTestId(/ph-text-input$/)).toHaveText('paperlamps');

  await button(page, 'Continue').click();
  await expect(page.getByRole('heading', { name: /You are now ready/ })).toBeVisible();
  await button(page, 'Start Accepting Payments').click();
  await expect(homeTab(page)).toBeVisible();
});

test('who has told enough for payments goes on to the rest of the forms', async ({
  page,
  sandbox,
}) => {
  await page.getByText('Preview how this will appear during payments').click();
  // The event may arrive after the click has returned, hence the poll.
  await expect
    .poll(async () => (await sandbox.received()).events)
    .toContainEqual(
      expect.objectContaining({
        objectName: 'PH Preview',
        screen: 'ONBOARDING',
        properties: expect.objectContaining({ paymentHandle: '@paperlanterns' }),
      }),
    );
  await button(page, 'Go Back').click();
  await button(page, 'Continue').click();
  await button(page, 'Complete KYC').click();
  await expect(tab(page, 'Bank And Company Details')).toHaveAttribute('aria-selected', 'true');
  await button(page, 'Back').click();
  await button(page, 'Exit to home').click();
  await expect(homeTab(page)).toBeVisible();
});
