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
    // Twice, since an answer may cause another request.
    for (let round = 0; round < 2; round += 1) {
      // Answers arrive in order, so everything sent earlier has arrived once this one has.
      const answer = await fetch('/sandbox/addresses', { method: 'POST' });
      await answer.text();
      await scheduler.postTask(() => {}, { priority: 'background' });
    }
  });
}
