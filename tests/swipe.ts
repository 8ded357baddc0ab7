import type { Page } from '@playwright/test';

/** Draws a finger over the screen, to the left when `distance` is negative. */
export async function swipe(page: Page, from: { x: number; y: number }, distance: number) {
  const browser = await page.context().newCDPSession(page);
  const touch = async (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) => {
    await browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: x === undefined ? [] : [{ x, y: from.y }],
    });
    // A browser that is busy takes moves without time between them for none.
    await page.waitForTimeout(20);
  };
  await touch('touchStart', from.x);
  // The finger rests before it lifts: the browser would fling a page on by more than one.
  const parts = [0.25, 0.5, 0.75, 1, 1, 1, 1];
  for (const part of parts) await touch('touchMove', from.x + part * distance);
  await touch('touchEnd');
}
