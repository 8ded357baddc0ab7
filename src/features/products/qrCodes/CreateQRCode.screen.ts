/*
 * Creates QR codes through the real form and checks which qrCodeCreate requests reached the
 * sandbox. The first test loses the answer to a request and expects a single code all the same;
 * the second walks through refused input, a refusal by the server, a retry, and a code without an
 * amount.
 */
import { expect, signIn, test } from '../../../../tests/screenTest';

test('a code whose answer got lost is shown, and not made again', async ({ page, sandbox }) => {
  // Set before signing in, so that the app leads straight to the form for a new code, with no
  // navigation in the test.
  await sandbox.device('quickAction', 'createQrCode');
  await signIn(page);
  await page.getByRole('radio', { name: 'Single Payment' }).click();
  const amount = page.getByRole('textbox', { name: 'Enter the amount' });
  const create = page.getByRole('button', { name: 'Create QR Code' });
  await amount.fill('123456789012');
  await create.click();
  await expect(page.getByText('Enter an amount less than 13 digits only')).toBeVisible();

  // Replaces the refused amount. The sign and the comma don't count, so 1499 rupees are sent as
  // 149900.
  await amount.fill('₹1,499');
  // The request counts as sent although its answer doesn't arrive, and the code's picture must
  // appear after one press of the button.
  await sandbox.fail('qrCodeCreate', { kind: 'lost' });
  await create.click();
  await expect(page.getByRole('img', { name: 'QR Code' })).toBeVisible();
  const { requests } = await sandbox.received();
  const sent = requests.filter(({ field }) => field === 'qrCodeCreate');
  // The list has to match in length too, so a second request for the same code would fail the
  // test.
  expect(sent.map(({ variables }) => variables.amount)).toMatchObject([{ value: 149_900 }]);
});

test('a code is made for the amount that was typed, or for any', async ({ page, sandbox }) => {
  await sandbox.device('quickAction', 'createQrCode');
  await signIn(page);
  const create = page.getByRole('button', { name: 'Create QR Code' });
  // Asks the sandbox anew at each call, so it can be used before and after codes are made.
  const getSentCodes = async () => {
    const { requests } = await sandbox.received();
    return requests
      .filter(({ field }) => field === 'qrCodeCreate')
      .map(({ variables }) => variables);
  };

  await page.getByRole('radio', { name: 'Single Payment' }).click();
  await create.click();
  await expect(page.getByText('Amount is mandatory for creating a single use QR')).toBeVisible();
  const amount = page.getByRole('textbox', { name: 'Enter the amount' });
  // Zero isn't the same as nothing typed: it gets a message of its own, with the smallest amount.
  await amount.fill('0');
  await create.click();
  await expect(page.getByText('The payment amount must be at least 0.01')).toBeVisible();
  // Both attempts were stopped by the form's rules, so nothing has been sent so far.
  expect(await getSentCodes()).toEqual([]);

  await amount.fill('19.99');
  // The server's own message is shown. The form keeps its values, so pressing the button again
  // sends the same order.
  await sandbox.fail('qrCodeCreate', { kind: 'refusal', message: 'The bank is asleep' });
  await create.click();
  await expect(page.getByText('The bank is asleep')).toBeVisible();
  await create.click();
  await expect(page.getByRole('img', { name: 'QR Code' })).toBeVisible();
  await page.goBack();

  // What was typed for the one payment doesn't count for many.
  await page.getByRole('radio', { name: 'Multiple Payments' }).click();
  // The question about a fixed amount is left at its first answer, so the 19.99 typed earlier must
  // not be sent.
  await create.click();
  await page.getByRole('button', { name: 'View All QR Codes' }).click();
  await expect(create).toBeHidden();

  const single = { type: 'UPI_QR', usage: 'SINGLE_USE', isFixedAmount: true, description: '' };
  const money = { value: 1999, currency: { code: 'INR' } };
  // In order: the refused attempt, its successful repetition, and the code for many payments,
  // whose amount is null.
  expect(await getSentCodes()).toEqual([
    { ...single, amount: money },
    { ...single, amount: money },
    { ...single, usage: 'MULTIPLE_USE', isFixedAmount: false, amount: null },
  ]);
});
