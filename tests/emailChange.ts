import type { Page } from '@playwright/test';
import type { Sandbox } from './screenTest';

/** A change that needs a fresh second factor. Only the settings in groups offer it. */
export const emailChangeSwitch = { feature_enable_settings_v2: true };

export const getEmailChangeButton = (page: Page) => page.getByRole('button', { name: 'Edit' });

export async function askForEmailChange(page: Page) {
  await page.getByRole('button', { name: 'Settings' }).click();
  await getEmailChangeButton(page).click();
}

/** How often the change itself has opened. Poll for it: events leave in bursts. */
export async function countEmailChanges(sandbox: Sandbox) {
  const { events } = await sandbox.received();
  return events.filter(
    ({ objectName, screen }) => objectName === 'Screen' && screen === 'Email Update flow',
  ).length;
}
