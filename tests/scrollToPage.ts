import type { Locator } from '@playwright/test';
import { expect, type Sandbox } from './screenTest';

/**
 * Scrolls a list down until the app has asked for the page with these variables. By then it may
 * have asked for the next ones, too.
 */
export async function scrollToPage(
  rows: Locator,
  sandbox: Sandbox,
  variables: Record<string, unknown>,
) {
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    const { requests } = await sandbox.received();
    const asked = requests.map((request) => request.variables);
    expect(asked).toContainEqual(expect.objectContaining(variables));
  }).toPass({ intervals: [100], timeout: 10_000 });
}
