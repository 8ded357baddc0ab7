import { expect, type Page } from '@playwright/test';
import type { Sandbox } from './screenTest';

/** A page, or a frame in it. */
type App = Pick<Page, 'getByLabel' | 'getByRole'>;

/** Says on the login's first screen who is there. */
export async function enterIdentifier(page: App, identifier: string) {
  await page.getByLabel('Mobile number or email ID').fill(identifier);
  await page.getByRole('button', { name: 'Next' }).click();
}

export async function logInByPassword(page: App, user: { email: string; password: string }) {
  await enterIdentifier(page, user.email);
  await page.getByLabel('Password', { exact: true }).fill(user.password);
  await page.getByRole('button', { name: 'Login' }).click();
}

/** The app's tabs stand only for somebody who is signed in. */
export function homeTab(page: Page) {
  return page.getByRole('tab', { name: 'Home' });
}

/**
 * All that analytics and crash services were told, once a report with the breadcrumb
 * of this request is among it. Make a later request fail to have one sent.
 */
export async function readReportsAbout(sandbox: Sandbox, operation: string) {
  const read = async () => JSON.stringify((await sandbox.received()).collected);
  await expect.poll(async () => (await read()).includes(operation)).toBe(true);
  return read();
}
