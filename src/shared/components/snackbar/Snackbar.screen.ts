/*
 * Checks when snackbars come and go, in which order, and where they stand. Most tests stop the
 * page's clock and move it by hand, so that the time a message has been up doesn't depend on how
 * fast the test runs. The last tests measure places instead, above a sheet and above a button of
 * the app itself.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, signIn, test } from '../../../../tests/screenTest';

/**
 * Without `exact` a name would also match as part of a longer one, and in either case.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/**
 * Stops the page's clock, so that slow presses don't let a snackbar time out. It jumps ahead for
 * that, by less than a request may take: one that is under way would fail.
 */
const stopTime = (page: Page) => page.clock.pauseAt(Date.now() + 20_000);

/** Moves the stopped clock on in steps, so that the page can draw in between. */
async function letPass(page: Page, ms: number) {
  // Goes in whole steps: 350 ms take seven of them, and 320 would take seven too.
  for (let passed = 0; passed < ms; passed += 50) await page.clock.runFor(50);
}

/**
 * The order matters. The clock is installed before the page loads, so that the page's timers use
 * it, and it stops only once the page is drawn, as a start that waits for a timer would stand
 * still.
 */
async function openInStillTime(page: Page) {
  await page.clock.install();
  await page.goto('/kit/Snackbars');
  await expect(page.getByRole('button', { name: 'positive' })).toBeVisible();
  await stopTime(page);
}

test('a message that was read gives way to a newer one, which then hides itself', async ({
  page,
}) => {
  await openInStillTime(page);

  await press(page, 'positive');
  // Just short of three seconds, so the first message is still up when the second is asked for.
  await page.clock.runFor(2900);
  await expect(page.getByText('Message: positive')).toBeVisible();

  // Its own three seconds begin with its own appearance, 200 ms from now.
  await press(page, 'negative');
  await letPass(page, 300);
  await expect(page.getByText('Message: negative')).toBeVisible();
  await expect(page.getByText('Message: positive')).toBeHidden();
  // This makes 3000 ms since the press, but only 2800 since the second message appeared, so it
  // must still be there.
  await page.clock.runFor(2700);
  await expect(page.getByText('Message: negative')).toBeVisible();
  await page.clock.resume();
  await expect(page.getByText('Message: negative')).toBeHidden();
});

test('a long message is there to its end', async ({ page }) => {
  await page.clock.install();
  await page.goto('/kit/Snackbars');

  await press(page, 'Long title');
  await page.clock.runFor(500);
  const message = page.getByText(/^The payment link was sent/);
  await expect(message).toBeVisible();
  // The difference is the height of the text that is cut off; 0 means that no line is missing.
  expect(await message.evaluate((text) => text.scrollHeight - text.clientHeight)).toBe(0);
});

test('of several messages in a row each can be read, and the same one once', async ({ page }) => {
  await openInStillTime(page);

  const messages = ['positive', 'warning', 'negative'];
  for (const message of messages) await press(page, message);
  // The same message again, while it still waits its turn, must not be queued twice.
  await press(page, 'negative');
  // Each round takes 350 + 1500 + 350 = 2200 ms. A message must be up early in its round and still
  // be up 1500 ms later.
  for (const message of messages) {
    await letPass(page, 350);
    await expect(page.getByText(`Message: ${message}`)).toBeVisible();
    await letPass(page, 1500);
    await expect(page.getByText(`Message: ${message}`)).toBeVisible();
    await letPass(page, 350);
  }
  await letPass(page, 2000);
  await expect(page.getByText(/^Message/)).toBeHidden();
});

test('the next try takes a failure away, and nothing else', async ({ page }) => {
  await openInStillTime(page);

  await press(page, 'negative');
  await press(page, 'Try again');
  // Longer than the 450 ms of the slide, so a message that was taken away has left by now.
  await page.clock.runFor(500);
  await expect(page.getByText('Message: negative')).toBeHidden();

  await press(page, 'neutral');
  // The same press as above, but this message is no failure and has to stay.
  await press(page, 'Try again');
  await page.clock.runFor(500);
  await expect(page.getByText('Message: neutral')).toBeVisible();
});

test('the action leaves the message up; the close icon takes it away and reports it', async ({
  page,
}) => {
  await openInStillTime(page);
  const message = page.getByText("The refund didn't go through");

  await press(page, 'With action');
  // Far more than the three seconds of a plain message: this one waits for the user.
  await page.clock.runFor(10_000);
  await press(page, 'Retry');
  await expect(page.getByText('Last call: action')).toBeVisible();
  await expect(message).toBeVisible();

  await press(page, 'Close');
  await expect(page.getByText('Last call: onClose')).toBeVisible();
  await page.clock.runFor(500);
  await expect(message).toBeHidden();
});

test('being offline is told until the connection is back, whatever else is said', async ({
  page,
  context,
}) => {
  await openInStillTime(page);
  await expect(page.getByRole('button', { name: 'Hide' })).toBeVisible();

  await context.setOffline(true);
  // The message about being offline doesn't time out either.
  await page.clock.runFor(10_000);
  await expect(page.getByText('You seem to be offline')).toBeVisible();

  await press(page, 'negative');
  await page.clock.runFor(500);
  await expect(page.getByText('Message: negative')).toBeVisible();
  // Hiding the newer message brings the standing one back, as only the connection ends that.
  await press(page, 'Hide');
  await page.clock.runFor(500);
  await expect(page.getByText('You seem to be offline')).toBeVisible();

  await context.setOffline(false);
  await page.clock.runFor(1000);
  await expect(page.getByText('Connected to the internet now')).toBeVisible();
  // The news of being back is an ordinary message, and goes by itself once time runs again.
  await page.clock.resume();
  await expect(page.getByText('Connected to the internet now')).toBeHidden();
});

/** The free space between a message and what stands below it, once it has come to rest. */
const expectGap = (message: Locator, below: Locator) =>
  expect
    .poll(async () => {
      // A message at y 500 that is 40 high, above a button at y 560, leaves 560 - 500 - 40 = 20,
      // which is enough. It is measured repeatedly, since the message moves while it slides in.
      const [upper, lower] = await Promise.all([message.boundingBox(), below.boundingBox()]);
      return upper && lower && lower.y - upper.y - upper.height;
    })
    .toBeGreaterThan(16);

test('a message stands above an open sheet', async ({ page }) => {
  await page.goto('/kit/Snackbars');
  await press(page, 'Open a sheet');
  await press(page, 'Send');
  await expectGap(page.getByText("That didn't work"), page.getByRole('button', { name: 'Send' }));
});

test('a message stands above the screen’s button, and ends with the screen', async ({
  page,
  context,
}) => {
  // The message follows a copy to the clipboard, for which the browser wants a permission.
  await context.grantPermissions(['clipboard-write']);
  await page.clock.install();
  await signIn(page);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.getByText('Captured', { exact: true }).first().click();

  const message = page.getByText('Payment ID copied');
  await expect(page.getByRole('button', { name: 'Issue Refund' })).toBeVisible();
  await stopTime(page);
  await page.getByRole('button', { name: /^Copy pay_/ }).click();
  // The clipboard answers in its own time, and only then does the message begin to rise.
  await expect(message).toBeAttached();
  await page.clock.runFor(1000);
  await expectGap(message, page.getByRole('button', { name: 'Issue Refund' }));

  await page.getByRole('button', { name: 'Go back' }).click();
  // Only some 2000 ms have passed since the message began to rise, less than its three seconds, so
  // it is leaving the screen that ends it.
  await page.clock.runFor(1000);
  await expect(message).toBeHidden();
});
