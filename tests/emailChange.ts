import type { Page } from '@playwright/test';
import type { Sandbox } from './screenTest';

/** Asks for a change that needs a fresh second factor. */
export async function askForEmailChange(page: Page) {
  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Change login email' }).click();
}

/** How often the change itself has opened. Poll for it: events leave in bursts. */
export async function countEmailChanges(sandbox: Sandbox) {
  const { events } = await sandbox.received();
  return events.filter(
    ({ objectName, screen }) => objectName === 'Screen' && screen === 'Email Update flow',
  ).length;
}
