/*
 * Opens the greeting page from the kit and goes through its ways out: later, back and sharing. A
 * second test watches the banner change its line and opens the price details. Both start with
 * openPage, which signs in first.
 */
import type { Page } from '@playwright/test';
import { homeTab } from '../../../../../tests/loginSteps';
import { expect, signIn, test } from '../../../../../tests/screenTest';

const title = (page: Page) =>
  page.getByRole('heading', { name: /^Share your Tirrel link and get/ });
/**
 * Exact, since a name given as a string would otherwise match any label containing it, in upper or
 * lower case.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function openPage(page: Page) {
  await signIn(page);
  await expect(homeTab(page)).toBeVisible();
  await page.goto('/kit/PaymentHandles');
  await press(page, 'New handle');
  await expect(title(page)).toBeVisible();
}

test('a new handle can be shared at once or later', async ({ page, sandbox }) => {
  await openPage(page);
  await expect(page.getByTestId('ph-text-input').last()).toHaveText('lotusandloom');
  await press(page, 'Later');
  await expect(title(page)).toBeHidden();

  await press(page, 'New handle');
  // Going back isn't a press on Later, which is why just one Skipped is expected below.
  await page.goBack();
  await expect(title(page)).toBeHidden();

  await press(page, 'New handle');
  await press(page, 'Share Now');
  await page.getByRole('dialog').getByRole('button', { name: 'Share Now' }).click();
  await press(page, 'Done');
  // Polled, because events may reach the sandbox after the page has moved on.
  await expect
    .poll(async () =>
      (await sandbox.received()).events
        .filter(({ objectName }) => objectName === 'PH Share')
        .map(({ actionName }) => actionName),
    )
    .toEqual(['Skipped', 'Shared']);
});

test('what payments cost and when the money comes stands there by turns', async ({ page }) => {
  await openPage(page);
  const details = page.getByRole('link', { name: 'Details' });
  await expect(page.getByText('2% Platform Fee.')).toBeInViewport();
  await expect(page.getByText('T+2* Settlement Cycle.')).not.toBeInViewport();
  // Both lines are rendered from the start, so the viewport tells which one shows. A ratio of 1
  // waits until the second has rolled in completely.
  await expect(page.getByText('T+2* Settlement Cycle.')).toBeInViewport({ ratio: 1 });
  await details.click();
  await expect(page.getByText('Kestrane Platform fees')).toBeVisible();
});
