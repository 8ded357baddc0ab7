/*
 * Plays both modes of the card tap in a browser, from the kit page on. The first test follows the
 * tap area down the phone and back up, then tries the question on leaving. The second turns a
 * payment into a link, with a bad contact and a refused request on the way, and checks what was
 * sent.
 */
import type { Page } from '@playwright/test';
import { homeTab } from '../../../../tests/loginSteps';
import { expect, signIn, test } from '../../../../tests/screenTest';

/**
 * Several screens have a button of the same name, such as 'Next', so the last match is pressed.
 */
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();

test.beforeEach(async ({ page }) => {
  await signIn(page);
  // Waits until the home tab shows, so that going to the kit page doesn't cut the sign-in short.
  await expect(homeTab(page)).toBeVisible();
  await page.goto('/kit/CardTap');
});

test('a test moves down the phone, and begins again at the top', async ({ page }) => {
  await press(page, 'Set up');
  await press(page, 'Next');
  await expect(page.getByRole('textbox', { name: 'Enter Amount' })).toHaveValue('1.00');
  await press(page, 'Next');
  await expect(page.getByRole('heading', { name: '₹ 1 Card Payment' })).toBeVisible();

  const area = page.getByText('TAP BEHIND THIS AREA').last();
  const findTop = async () => (await area.boundingBox())?.y ?? 0;
  const top = await findTop();
  await press(page, 'Next');
  // The area moves with an animation, so its place is polled and not read once.
  await expect.poll(findTop).toBeGreaterThan(top + 50);
  await press(page, 'Next');
  // At the bottom the button has a new name, and pressing it opens the sheet.
  await press(page, 'Try Again');
  // Going back must not close the sheet: 'Okay' still has to be there to press.
  await page.goBack();
  await press(page, 'Okay');
  await expect.poll(findTop).toBe(top);

  await page.goBack();
  await press(page, 'Stay');
  await press(page, 'Close');
  await press(page, 'Leave');
  await expect(page.getByRole('heading', { name: 'Test card payment' })).toBeVisible();
});

test('a payment becomes a link for the very amount', async ({ page, sandbox }) => {
  await press(page, 'Take a payment');
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await page.getByRole('textbox', { name: 'Enter Amount' }).fill('19.99');
  await press(page, 'Continue');
  await press(page, 'Use Payment link Instead');
  const contact = page.getByLabel('Mobile Number or email id');
  await contact.fill('call 98765 43210');
  await press(page, 'Create and Send Payment Link');
  await expect(page.getByText('Enter a valid email or phone number')).toBeVisible();

  await contact.fill(' +91 98765-43210 ');
  // The refusal leads back to the amount screen, which must still hold 19.99.
  await sandbox.fail('paymentLinkCreate', { kind: 'refusal', message: 'Not today' });
  await press(page, 'Create and Send Payment Link');
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Enter Amount' })).toHaveValue('19.99');

  await press(page, 'Continue');
  await press(page, 'Use Payment link Instead');
  await contact.fill('9876543210');
  await press(page, 'Create and Send Payment Link');
  await expect(page.getByText('Payment Link Sent')).toBeVisible();

  const { requests } = await sandbox.received();
  const creations = requests.filter(({ field }) => field === 'paymentLinkCreate');
  // Only the latest creation counts, as the refused attempt came before it.
  expect(creations.at(-1)?.variables).toEqual({
    amount: { value: 1999, currency: { code: 'INR' } },
    customer: { phone: { number: '9876543210' } },
    notifyBy: { sms: true, email: false },
  });
});
