import type { Page } from '@playwright/test';

/** Tells the page what a browser tells it when the user leaves or comes back. */
async function setVisibility(page: Page, state: 'hidden' | 'visible') {
  await page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);
}

/** Leaves the app, and comes back once what happens meanwhile is done. */
export async function leaveApp(page: Page, meanwhile: () => Promise<void>) {
  await setVisibility(page, 'hidden');
  await meanwhile();
  await setVisibility(page, 'visible');
}

/** Needs an installed `page.clock`. */
export function leaveAppFor(page: Page, seconds: number) {
  return leaveApp(page, () => page.clock.fastForward(seconds * 1000));
}
