/*
 * Drives the tab kit page in a browser by swipes, clicks and arrow keys. The first test counts
 * presses inside a page, since that count survives only while the page stays mounted. The second
 * starts on the last tab of a bar in which another tab is disabled.
 */
import { expect, test } from '../../../../tests/screenTest';
import { swipe } from '../../../../tests/swipe';

test.beforeEach(async ({ page }) => {
  await page.goto('/kit/TabBars');
});

test('a tab is drawn when first selected and kept from then on', async ({ page }) => {
  const tabs = page.getByTestId('swipeable-tabs');
  const counter = tabs.getByText('Settlements: pressed');
  await expect(tabs.getByText('Payment 1', { exact: true })).toBeVisible();
  await expect(counter).toHaveCount(0);

  await swipe(page, { x: 300, y: 200 }, -200);
  await expect(page.getByText('reported settlements')).toBeVisible();
  // The count of 1 is state inside the page; a page drawn anew on return would show 0.
  await counter.click();
  await expect(counter).toHaveText('Settlements: pressed 1 times');

  await swipe(page, { x: 80, y: 200 }, 200);
  await expect(tabs.getByText('Payment 1', { exact: true })).toBeVisible();
  await expect(counter).toBeHidden();
  await tabs.getByRole('tab', { name: 'Settlements' }).click();
  await expect(counter).toHaveText('Settlements: pressed 1 times');
  // Refunds was not selected in this test, so it must not have been drawn at all.
  await expect(tabs.getByText('Refunds: pressed')).toHaveCount(0);
});

test('arrow keys pass over a disabled tab, and it stops all swiping', async ({ page }) => {
  const last = page.getByRole('tab', { name: 'Bank account' });
  await expect(last).toHaveAttribute('aria-selected', 'true');
  // A swipe to the right would move one page back, but Pager gets swipeEnabled false as soon as
  // one tab is disabled.
  await swipe(page, { x: 80, y: (await last.boundingBox())?.y ?? 0 }, 200);
  await expect(last).toHaveAttribute('aria-selected', 'true');

  await last.focus();
  await page.keyboard.press('ArrowLeft');
  await page.keyboard.press('ArrowLeft');
  await expect(page.getByRole('tab', { name: 'Contact details' })).toBeFocused();
  await expect(page.getByText('Contact details: pressed 0 times')).toBeVisible();
});
