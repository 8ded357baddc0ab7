/*
 * Checks the bottom tabs in a browser, signed in with the sandbox's demo users. The tests cover
 * which tabs a role gets, how links and the back button move between them, what remains when a
 * role is lost, and that the offline notice outlasts a change of tab.
 */
import { demoSignIns } from '../../../../sandbox/demoSignIns';
import { expect, signIn, test } from '../../../../tests/screenTest';

test('staff see the tabs of their role, and a link opens no other', async ({ page }) => {
  await signIn(page, demoSignIns.support);
  const tabs = page.getByRole('tablist').getByRole('tab');
  // Support is one of the staff roles, which have no Products tab.
  await expect(tabs).toHaveText(['Home', 'Transactions']);

  // The role has no such tab, so Home stays selected; the next address names a tab that the role
  // does have, and that one opens.
  await page.goto('/app/products');
  await expect(tabs.first()).toHaveAttribute('aria-selected', 'true');
  await page.goto('/app/transactions');
  await expect(tabs.last()).toHaveAttribute('aria-selected', 'true');

  // Back leads to the first tab before it leaves the app.
  await page.goBack();
  await expect(tabs.first()).toHaveAttribute('aria-selected', 'true');
});

// This role's only tab is Home, and the navigator draws no bar for it.
test('a seller’s app is the home screen alone', async ({ page }) => {
  await signIn(page, demoSignIns.sellerApp);
  await expect(page.getByTestId('epos-home-content')).toBeVisible();
  await expect(page.getByRole('tablist')).toBeHidden();
});

test('whoever loses their role at the merchant is told so, and can leave', async ({ page }) => {
  await signIn(page);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // Lets the real answer through but replaces the OWNER role with null. Null differs from a role
  // that isn't known yet: the tabs keep the last role for undefined, while null leaves them with
  // an empty list and brings up the notice.
  await page.route('**/graphql', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replaceAll('"payments":"OWNER"', '"payments":null');
    await route.fulfill({ response, body });
  });
  // The settings ask for the roles anew.
  await page.getByRole('button', { name: 'Settings' }).click();
  // Waiting for this button first shows that the settings are drawn; otherwise the next check
  // would also pass on a page that is still empty.
  await expect(page.getByRole('button', { name: 'Sign out' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'API keys' })).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible();
});

test('being offline is told on whichever tab is open, until it is over', async ({
  page,
  context,
}) => {
  await signIn(page);
  const offline = page.getByText('You seem to be offline');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // The other tabs arrive after Home.
  await page.waitForLoadState('networkidle');
  // Cut off only after the network has gone quiet, since the code of a tab that hasn't arrived
  // couldn't be fetched any more.
  await context.setOffline(true);
  await expect(offline).toBeVisible();
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await expect(page.getByRole('tab', { name: 'Payments' })).toBeVisible();
  // Checked again because the notice belongs to the layout around the tabs and not to the tab that
  // was left.
  await expect(offline).toBeVisible();

  await context.setOffline(false);
  await expect(page.getByText('Connected to the internet now')).toBeVisible();
});
