/*
 * Drives a kit page in the browser to check that the shown statuses fit the current merchant, the
 * last look and the rights of the user. The sandbox answers the requests and can hold back or
 * refuse those for one field, the status of the workflow.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../tests/catchUp';
import { demoSignIns, expect, signIn, test } from '../../../tests/screenTest';

const FIELD = 'merchantSelfServeWorkflowStatus';

/** The session has to be stored before the kit's page can use it. */
async function openStatuses(page: Page, user: Parameters<typeof signIn>[1]) {
  await signIn(page, user);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await page.goto('/kit/ChangeStatus');
}

test('a late answer about one merchant never stands under the other’s name', async ({
  page,
  sandbox,
}) => {
  await openStatuses(page, demoSignIns.ownerOfTwo);
  await expect(page.getByText('Bank account: NEEDS_CLARIFICATION')).toBeVisible();
  await expect(page.getByText('The name on the cheque can’t be read.')).toBeVisible();
  await expect(page.getByText('GSTIN: REJECTED')).toBeVisible();

  // The hold has to be in place before the click, so that the first merchant's answer is still on
  // its way when the merchant is switched. The two merchants have different statuses, which makes
  // a mix-up visible.
  const lateAnswer = await sandbox.hold(FIELD);
  await page.getByRole('button', { name: 'Ask again' }).click();
  await expect(page.getByText('Bank account: ...')).toBeVisible();
  await page.getByRole('button', { name: 'Switch merchant' }).click();
  await expect(page.getByText('LotusLoom00001')).toBeVisible();
  await lateAnswer.release();
  await expect(page.getByText('Bank account: VERIFIED')).toBeVisible();
  await expect(page.getByText('GSTIN: VERIFIED')).toBeVisible();

  // The new merchant's status may appear before the page has dealt with the late answer, so it is
  // checked once more after catching up.
  await catchUp(page);
  await expect(page.getByText('Bank account: VERIFIED')).toBeVisible();
  await expect(page.getByText('The name on the cheque can’t be read.')).toBeHidden();
});

test('each failed look is told, and the next one can succeed', async ({ page, sandbox }) => {
  await openStatuses(page, demoSignIns.owner);
  await expect(page.getByText('Bank account: VERIFIED')).toBeVisible();
  const failure = page.getByText('Something went wrong, Try again');
  // Two rounds show that a second failure is told like the first. Each round waits for the message
  // to vanish, or the old one could pass for the new.
  for (let count = 0; count < 2; count += 1) {
    await sandbox.fail(FIELD, { kind: 'refusal' });
    await page.getByRole('button', { name: 'Ask again' }).click();
    await expect(failure).toBeVisible();
    await expect(page.getByText('Bank account: none')).toBeVisible();
    await expect(failure).toBeHidden();
  }
  await page.getByRole('button', { name: 'Ask again' }).click();
  await expect(page.getByText('Bank account: VERIFIED')).toBeVisible();
});

test('who may not change an account asks nothing about it', async ({ page, sandbox }) => {
  await openStatuses(page, demoSignIns.manager);
  await expect(page.getByText('Bank account: none')).toBeVisible();
  await page.getByRole('button', { name: 'Ask again' }).click();
  await expect(page.getByText('GSTIN: none')).toBeVisible();
  // A failed look shows "none" as well, so only the list of received requests proves that nothing
  // was asked.
  const { requests } = await sandbox.received();
  expect(requests.map(({ field }) => field)).not.toContain(FIELD);
});
