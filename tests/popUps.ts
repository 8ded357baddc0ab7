import type { Page } from '@playwright/test';
import { catchUp } from './catchUp';

/**
 * Waits until what is due to open by itself has opened: pop-ups leave a moment between them.
 * Needs an installed `page.clock`.
 */
export async function awaitPopUps(page: Page) {
  await catchUp(page);
  await page.clock.runFor(1000);
}
