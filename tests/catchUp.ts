import type { Page } from '@playwright/test';

declare const scheduler: {
  postTask: (task: () => void, options: { priority: 'background' }) => Promise<void>;
};

/**
 * Comes back once the app has dealt with all that the sandbox had sent it. Whoever looks for
 * something that must not happen looks after this, when it would have happened.
 */
export async function catchUp(page: Page) {
  await page.evaluate(async () => {
    // Twice, for an answer may lead the app to another question.
    for (let round = 0; round < 2; round += 1) {
      // What was sent before this answer arrives before it.
      const answer = await fetch('/sandbox/addresses', { method: 'POST' });
      await answer.text();
      await scheduler.postTask(() => {}, { priority: 'background' });
    }
  });
}
