/*
 * Follows one signed-in user through the payment search by e-mail address, id and notes. The steps
 * build on each other and can't be reordered freely: the payment refunded after the first search
 * supplies the id for the second, and the address searched first is offered again later. The
 * sandbox makes chosen requests fail or wait, which brings out the error states and a reload that
 * happens behind the details screen.
 */
import { testId } from '#/shared/theme/testIds';
import { expect, signIn, test } from '../../../../tests/screenTest';

test('a payment is found by its customer, its id and its notes', async ({ page, sandbox }) => {
  await signIn(page);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByRole('button', { name: 'Search using payment id' }).click();
  const input = page.getByTestId(testId('search-input'));
  const found = page.getByTestId(/payment-search-list-item-/);
  const search = async (text: string) => {
    await input.fill(text);
    await input.press('Enter');
  };
  // Only changes the kind of search. Choosing a radio option searches for the text already in the
  // field, so no Enter is needed.
  const searchIn = async (current: string, other: string) => {
    await page.getByRole('button', { name: current }).click();
    await page.getByRole('radio', { name: other }).click();
  };

  // An address that breaks off after 'mail' brings up the message about its form and no rows.
  await search('ravi.kumar@mail');
  await expect(page.getByText(/Enter a valid email address/)).toBeVisible();
  await expect(found).toHaveCount(0);

  await sandbox.fail('payments', { kind: 'network' });
  await search('ravi.kumar@mail.example');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(found.first()).toBeVisible();
  // Counts the rows that lack the address. An empty list would pass this as well, which is why a
  // first row has to be visible before.
  await expect(found.filter({ hasNotText: 'ravi.kumar@mail.example' })).toHaveCount(0);

  await found.first().click();
  await expect(page.getByText('Payment ID')).toBeVisible();
  const id = (await page.getByText(/^pay_\w+$/).textContent()) ?? '';
  // Walks through a full refund. `exact` matters because 'Issue Refund' is also part of 'Yes,
  // Issue Refund'.
  for (const name of ['Issue Refund', 'Issue Full Refund', 'Yes, Issue Refund', 'Done']) {
    await page.getByRole('button', { name, exact: true }).click();
  }
  await page.goBack();
  // Nobody searches again here, so the new status can only come from the reload handed to the
  // details screen. The request checked next shows that it keeps the address and starts at the
  // first page.
  await expect(found.first()).toContainText('Refunded');
  const { requests } = await sandbox.received();
  expect(requests.findLast(({ field }) => field === 'payments')?.variables).toEqual({
    customer: { email: 'ravi.kumar@mail.example' },
    offset: 0,
    limit: 20,
  });
  // The spaces around the id must not keep the payment from being found.
  await input.fill(` ${id} `);
  await searchIn('Email', 'Payment ID');
  await expect(found).toHaveCount(1);
  await expect(found).toHaveAttribute('data-testid', testId(`payment-search-list-item-${id}`));

  await search('pay_unknown');
  await expect(page.getByText('We couldn’t find what you’re looking for')).toBeVisible();

  // The text is filled in while 'Payment ID' is still selected and goes out once 'Notes' is
  // chosen. The notes query answers under the `payments` field too, so failing that field hits it.
  await input.fill('LL-1004');
  await sandbox.fail('payments', { kind: 'graphql' });
  await searchIn('Payment ID', 'Notes');
  await expect(page.getByText(/unable to search the notes/)).toBeVisible();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(found).toHaveCount(1);
  await search('no such note');
  await expect(page.getByText('We couldn’t find what you’re looking for')).toBeVisible();

  // Leaves the search and opens it again, where the earlier address is listed and a tap on it runs
  // the search once more.
  await page.goBack();
  await page.getByRole('button', { name: 'Search using payment id' }).click();
  await page.getByText('ravi.kumar@mail.example').click();
  await expect(found.first()).toBeVisible();

  // Once captured, a payment is no longer what the search has found.
  await input.fill('pay_LotusL00000002');
  await searchIn('Email', 'Payment ID');
  await found.click();
  await page.getByRole('button', { name: 'Capture Now' }).click();
  // Keeping the capture's answer back leaves time to arrange the failure and the hold for
  // `paymentById`. Without it, the reload after the capture could start before both are in place.
  const capture = await sandbox.hold('paymentCapture');
  await page.getByRole('button', { name: 'Yes, Capture' }).click();
  const readLastField = async () => (await sandbox.received()).requests.at(-1)?.field;
  await expect.poll(readLastField).toBe('paymentCapture');
  await sandbox.fail('paymentById', { kind: 'graphql' });
  const reload = await sandbox.hold('paymentById');
  await capture.release();
  await page.getByRole('button', { name: 'Done' }).click();
  await page.goBack();
  // The failed reload is let through only after going back, so the error arrives while the result
  // is on screen. The old payment must then give way to the retry button, and the retry has to
  // bring the captured one.
  await reload.release();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(found).toContainText('Captured');
});
