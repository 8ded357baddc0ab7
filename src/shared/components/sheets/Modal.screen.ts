/*
 * Drives the modals of a kit page in a browser, loading the page anew before each test. Covered
 * are the ways to close a modal, where the focus goes, double taps, a small window and one modal
 * above another. The page writes out the name of the callback that ran, which is how the tests
 * tell one way of closing from another.
 */
import { expect, test } from '../../../../tests/screenTest';

const closeIcon = 'com.kestrane.payments.app:id/close-button';

test.beforeEach(async ({ page }) => {
  await page.goto('/kit/Modals');
});

for (const variant of ['centered', 'fullscreen', 'bottomsheet']) {
  test(`a ${variant} modal closes by Escape and Back, and gives the focus back`, async ({
    page,
  }) => {
    const opener = page.getByRole('button', { name: variant });
    const modal = page.getByTestId('ds-modal');

    // The second round also shows that a modal opens again after it was closed.
    for (const pressBack of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
      await opener.click();
      await expect(modal.getByLabel('Reason')).toBeFocused();
      await pressBack();
      await expect(modal).toBeHidden();
      await expect(page.getByText('onClose')).toBeVisible();
      await expect(opener).toBeFocused();
    }
  });
}

test('a double tap opens or closes a window, and does nothing more', async ({ page }) => {
  const opener = page.getByRole('button', { name: 'bottomsheet' });
  const modal = page.getByTestId('ds-modal');
  await opener.dblclick();
  await expect(modal).toBeVisible();

  // The open modal covers the button, so the next double tap goes to a bare position. Its first
  // tap closes the modal, and its second must not reach the button beneath and open it again.
  const place = await opener.boundingBox();
  if (!place) throw new Error('The button is gone.');
  await page.mouse.dblclick(place.x + 5, place.y + 5);
  await expect(modal).toBeHidden();
});

test('the close icon, the backdrop and a swipe down each ask in their own way', async ({
  page,
}) => {
  const modal = page.getByTestId('ds-modal');

  for (const variant of ['centered', 'fullscreen']) {
    await page.getByRole('button', { name: variant }).click();
    await modal.getByTestId(closeIcon).click();
    await expect(modal).toBeHidden();
  }

  await page.getByRole('button', { name: 'bottomsheet' }).click();
  // A sheet shows no close icon, so the press goes to the backdrop.
  await expect(modal.getByTestId(closeIcon)).toBeHidden();
  await page.mouse.click(100, 100);
  await expect(modal).toBeHidden();
  await expect(page.getByText('onBackdropClick')).toBeVisible();

  await page.getByRole('button', { name: 'bottomsheet' }).click();
  const title = modal.getByText('Refund this payment?');
  await title.hover(); // The sheet has come to rest.
  // The handle is sought 24 px above the title: a title at y 400 gives 376, and the drag ends at
  // 526.
  const handleY = ((await title.boundingBox())?.y ?? 0) - 24;
  await page.mouse.move(190, handleY);
  await page.mouse.down();
  await page.mouse.move(190, handleY + 150); // So fast that no move ends on the handle.
  await page.mouse.up();
  await expect(modal).toBeHidden();
  await expect(page.getByText('onBackdropClick')).toBeHidden();
});

test('a sheet that is too tall for the window keeps its buttons in view', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 240 });
  await page.getByRole('button', { name: 'bottomsheet' }).click();
  // A ratio of 1 asks for the whole button, not just an edge of it.
  await expect(page.getByRole('button', { name: 'Refund' })).toBeInViewport({ ratio: 1 });
});

test('the back key reaches the top modal only, and Tab never leaves it', async ({ page }) => {
  await page.getByRole('button', { name: 'centered' }).click();
  await page.getByRole('button', { name: 'Refund' }).click();
  const okay = page.getByRole('button', { name: 'Okay' });
  await expect(okay).toBeVisible();
  // The window itself has the focus, and shows no ring around all of the screen.
  await expect(page.locator(':focus')).toHaveCSS('outline-style', 'none');

  // None of these three may close either modal; the upper one goes by its own button.
  await page.keyboard.press('Escape');
  await page.goBack();
  await page.mouse.click(5, 5);
  await expect(okay).toBeVisible();
  await expect(page.getByLabel('Reason')).toBeVisible();

  for (let count = 0; count < 4; count += 1) await page.keyboard.press('Tab');
  // Both modals bear the same test ID, so the upper one is found by the button it holds.
  const top = page.getByTestId('ds-modal').filter({ has: okay });
  await expect(top.locator(':focus')).toHaveCount(1);

  await okay.click();
  // With the upper modal gone, Escape reaches the lower one again.
  await page.keyboard.press('Escape');
  await expect(page.getByLabel('Reason')).toBeHidden();
});
