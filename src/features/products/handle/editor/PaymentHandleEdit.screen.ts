/*
 * Drives the editor of the payment link in a browser, against a sandbox that can hold back, refuse
 * or lose requests. The shared set-up signs in and opens the editor on "paperlanterns", so each
 * test starts from there. The tests then follow which names can be saved, where a saved name shows
 * up, and what is shown while the outcome of a change is unknown. A failure has to be set before
 * the step that sends the request it is meant for.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../../../tests/catchUp';
import { leaveOnDevice } from '../../../../../tests/sandboxSession';
import { demoSignIns, expect, signIn, test } from '../../../../../tests/screenTest';

/**
 * Takes the last match, because a screen further down may still have a button of the same name
 * mounted.
 */
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();
const save = (page: Page) => page.getByRole('button', { name: 'Save', exact: true });
/**
 * Matches the accessibility label of the typed form, so it finds nothing where the link is plain
 * text.
 */
const field = (page: Page) => page.getByRole('textbox', { name: 'tirrel.me/@' });

test.beforeEach(async ({ page, context, sandbox }) => {
  // This and the failure below come before signIn, so that both are in place when the app first
  // needs them.
  await leaveOnDevice(context, { PAYMENT_HANDLE_ONBOARDING_INITITATED: null });
  // The introduction, which leads to the editor, would wait for an offer to be answered.
  await sandbox.fail('merchantConfig', { kind: 'network', times: 9 });
  await signIn(page, demoSignIns.justActivated);
  await page.getByRole('dialog').getByRole('button', { name: 'Edit', exact: true }).click();
  await expect(field(page)).toHaveValue('paperlanterns');
});

test('only a name that is known to be free can be saved', async ({ page, sandbox }) => {
  await expect(page.getByText(/are available$/)).toBeVisible();
  await expect(save(page)).toBeDisabled();

  // "ab" has 2 of at least 4 characters and "paper lanterns" has a space. "LotusAndLoom" passes
  // both rules and is turned down for being taken, with its capitals kept in the message.
  for (const [name, fault] of [
    ['ab', 'Handle should have at least 4 characters'],
    ['paper lanterns', 'Only alphabets & numbers are allowed'],
    ['LotusAndLoom', '@LotusAndLoom is not available'],
  ] as const) {
    await field(page).fill(name);
    await expect(page.getByText(fault)).toBeVisible();
    await expect(save(page)).toBeDisabled();
  }

  // The answer about the first name comes when the field holds another.
  const lateAnswer = await sandbox.hold('merchantPaymentHandleAvailability');
  await field(page).fill('Paper-Lamps');
  // Waits until the question about the first name has arrived. Otherwise the next fill could
  // overtake it, and the answer held back might not be the one about "Paper-Lamps".
  await expect
    .poll(async () => (await sandbox.received()).requests.at(-1)?.variables)
    .toEqual({ paymentHandleSlug: '@Paper-Lamps' });
  await field(page).fill('lotusandloom');
  await expect(page.getByText('@lotusandloom is not available')).toBeVisible();
  await lateAnswer.release();
  // Without this the check below could pass merely because the late answer hadn't been handled
  // yet.
  await catchUp(page);
  await expect(save(page)).toBeDisabled();

  // An empty field brings the suggestions back.
  await field(page).fill('');
  await page
    .getByTestId(/ph-suggestions$/)
    .getByText('paperlanterns-shop')
    .click();
  await expect(page.getByText('@paperlanterns-shop is available')).toBeVisible();
  await expect(save(page)).toBeEnabled();
  // One more letter makes a name that nobody has asked about, so the "yes" for the shorter one
  // must not carry over.
  await field(page).press('End');
  await field(page).press('x');
  await expect(save(page)).toBeDisabled();
});

test('a new name shows wherever the link does', async ({ page, sandbox }) => {
  const shown = page.getByTestId('ph-text-input').last();
  await field(page).fill('papercranes');
  // The refusal is spent on the first press, so the second press saves the same name.
  await sandbox.fail('merchantPaymentHandleUpdate', { kind: 'refusal', message: 'Just taken' });
  await save(page).click();
  await expect(page.getByText('Just taken')).toBeVisible();
  await save(page).click();
  await expect(page.getByText('Your Tirrel link is updated')).toBeVisible();
  await expect(shown).toHaveText('papercranes');

  // The name that the merchant has by now isn't called free.
  await press(page, 'Edit');
  await expect(page.getByText(/are available$/)).toBeVisible();
  await expect(save(page)).toBeDisabled();
  await field(page).fill('paperlamps');
  await save(page).click();
  await expect(shown).toHaveText('paperlamps');

  await press(page, 'Share Now');
  await page.getByRole('dialog').getByRole('button', { name: 'Share Now' }).click();
  await press(page, 'Done');
  await press(page, 'Share Again');
  await page.getByRole('dialog').getByRole('button', { name: 'Share Now' }).click();
  await press(page, 'Done');
  await expect(page.getByText('Your Tirrel link was shared', { exact: true })).toBeVisible();

  await press(page, 'Go To Dashboard');
  await expect(page.getByTestId(/ph-text-input-home$/)).toHaveText('paperlamps');
  await expect(field(page)).toBeHidden();
});

test('an address that may be somebody else’s by now isn’t shown until that is known', async ({
  page,
  sandbox,
}) => {
  const shown = page.getByTestId(/ph-text-input-home$/);
  await field(page).fill('paperlamps');
  await expect(save(page)).toBeEnabled();
  await sandbox.fail('merchantPaymentHandleUpdate', { kind: 'lost' });
  // With the answer to the change lost and two lookups failing, the app can't tell for a while
  // which address holds; a later lookup settles it.
  await sandbox.fail('merchantPaymentHandle', { kind: 'network', times: 2 });
  await save(page).click();
  await expect(page.getByText("We're still finding out")).toBeVisible();
  await press(page, 'Back');
  // Shows that the home screen is drawn, so the address is hidden on purpose and not just late.
  await expect(page.getByText('Accept payments up to')).toBeVisible();
  await expect(shown).toBeHidden();
  await expect(page.getByText('New address tirrel.me/@paperlamps: done')).toBeVisible();
  await expect(shown).toHaveText('paperlamps');
});
