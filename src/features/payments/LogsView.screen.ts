/*
 * Follows the activity screen through links, search and Back: the address decides the tab, and a
 * search keeps its place under a payment opened from it.
 */
import { testId } from '#/shared/theme/testIds';
import { expect, signIn, test } from '../../../tests/screenTest';

test('a link opens its tab, and Back leaves the search before the screen', async ({ page }) => {
  await signIn(page);
  await page.goto('/app/settlements');
  await expect(page.getByTestId(testId('settlements-tab-logs'))).toHaveAttribute(
    'aria-selected',
    'true',
  );

  await page.goto('/app/payments');
  const openSearch = page.getByRole('button', { name: 'Search using payment id' });
  await openSearch.click();
  const input = page.getByTestId(testId('search-input'));
  await expect(input).toBeFocused();
  await input.fill('ravi.kumar@mail.example');
  await input.press('Enter');
  await page
    .getByTestId(/payment-search-list-item-/)
    .first()
    .click();
  // Going back from the payment must land in the search, not in the list.
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(input).toBeVisible();
  // Escape acts as Back here. The first press closes only the search, which brings its button
  // back; the second leaves the screen.
  await page.keyboard.press('Escape');
  await expect(openSearch).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('heading', { name: 'Activity' })).toBeHidden();
});
