import type { BrowserContext, Page } from '@playwright/test';
import { type DemoSignIn, demoSignIns } from '../sandbox/demoSignIns';

export { shownOnce } from '../sandbox/web/desk/shownOnce.js';

export const sandboxUrl = () => process.env.SANDBOX_URL ?? '';

export async function control<Answer>(context: BrowserContext, name: string, data: unknown = {}) {
  const response = await context.request.post(`${sandboxUrl()}/sandbox/${name}`, { data });
  const answer = await response.json();
  if (!response.ok()) throw new Error(answer.error);
  return answer as Answer;
}

/** Leaves values where an older version of the app kept them; the app takes them over at its start. */
export async function leaveOnDevice(
  context: BrowserContext,
  values: Record<string, string | null>,
) {
  await context.addInitScript(
    ({ origin, values }) => {
      if (location.origin !== origin) return;
      for (const [key, value] of Object.entries(values)) {
        localStorage.setItem(`previous-storage/${key}`, JSON.stringify(value));
      }
    },
    { origin: sandboxUrl(), values },
  );
}

/** Opens the app as someone who signed in before. The tests of the sign-in go through its screens. */
export async function signIn(
  page: Page,
  { email }: Pick<DemoSignIn, 'email'> = demoSignIns.owner,
  address = '/',
) {
  const identity = await control<Record<string, string>>(page.context(), 'session', { email });
  await leaveOnDevice(page.context(), {
    ...identity,
    // By the page's clock, which a test may have set.
    LAST_AUTHENTICATED_INTERACTION: await page.evaluate(() => new Date().toISOString()),
  });
  await page.goto(address);
}
