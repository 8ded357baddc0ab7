/*
 * Checks in a real browser that earlier reports don't block a later error, by browsing until much
 * has been sent and then failing one request.
 */
import { expect, signIn, test } from '../../../tests/screenTest';

test('an error is still reported after much browsing, also where memory is tidied late', async ({
  page,
  sandbox,
}) => {
  // Holding on to every response keeps it from being garbage-collected, which imitates a browser
  // that frees memory late. It must be in place before the page's own scripts run.
  await page.addInitScript(() => {
    const answers: Response[] = [];
    const send = window.fetch;
    window.fetch = async (...request) => {
      const answer = await send(...request);
      answers.push(answer);
      return answer;
    };
  });
  await signIn(page);

  // Browsers let no more than 64 kB of reports be under way.
  await expect(async () => {
    await page.getByRole('tab', { name: 'Home' }).click();
    await page.getByRole('tab', { name: 'Transactions' }).click();
    const { collected } = await sandbox.received();
    // Well above the 64 kB limit, so reports that still counted as under way would have used it
    // up.
    expect(JSON.stringify(collected).length).toBeGreaterThan(100_000);
  }).toPass({ intervals: [200] });

  await sandbox.fail('paymentById', { kind: 'graphql', message: 'Not now.' });
  await page.getByText('Captured', { exact: true }).first().click();
  await expect
    .poll(async () => (await sandbox.received()).errors.map(({ message }) => message))
    .toEqual(['Not now.']);
});
