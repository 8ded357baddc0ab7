/*
 * Walks through the search in a browser: a term without matches, clearing, a term with a match,
 * and the screen that it opens. At the end it reads back the analytics events that the sandbox
 * received.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

const field = (page: Page) => page.getByTestId(testId('search-input'));
const results = (page: Page) => page.getByTestId(testId('quick-action-btn'));

async function openSearch(page: Page) {
  await page.getByRole('button', { name: 'Search' }).click();
  await expect(page.getByText('Popular searches')).toBeVisible();
}

/**
 * Reduces each event to its name, term and number. A click gives the place chosen; an event
 * without one gives the count of results instead.
 */
const readSearchEvents = async (sandbox: Sandbox) =>
  (await sandbox.received()).events
    .filter(({ screen, objectName }) => screen === 'Search' && objectName !== 'Screen')
    .map(({ objectName, properties }) => [
      objectName,
      properties?.queryTyped,
      properties?.optionChosen ?? properties?.optionSetTotal,
    ]);

test('what is found opens, and the search is left behind', async ({ page, sandbox }) => {
  await signIn(page);
  await openSearch(page);
  await field(page).fill('xyzzy');
  await expect(page.getByText('No search results found')).toBeVisible();
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(page.getByText('Popular searches')).toBeVisible();

  await field(page).fill('payout');
  await expect(page.getByText('Popular searches')).toBeHidden();
  // The title and its badge are read as one text, hence no space between them.
  await expect(results(page).first()).toHaveText('Settlementsin: Transactions');
  await results(page).first().click();
  await expect(page.getByRole('tab', { name: 'Settlements' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await expect(field(page)).toBeHidden();
  // Polled, because the event may arrive after the screen has changed.
  await expect.poll(() => readSearchEvents(sandbox)).toContainEqual(['Search Result', 'payout', 1]);
});
