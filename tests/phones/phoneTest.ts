import { expect, inject, test as plainTest } from 'vitest';
import type { Os } from './packageSources';
import { createPhone } from './phone';

declare module 'vitest' {
  interface ProvidedContext {
    os: Os;
    sandboxUrl: string;
  }
}

export type Phone = ReturnType<typeof createPhone>;

/** Gives each test a phone of its own. What the app only logs as an error fails the test too. */
export const test = plainTest.extend<{ hasFirebase: boolean; phone: Phone }>({
  hasFirebase: true,
  phone: async ({ hasFirebase }, use) => {
    const phone = createPhone({
      os: inject('os'),
      sandboxUrl: inject('sandboxUrl'),
      hasFirebase,
    });
    await use(phone);
    expect(phone.readTexts()).not.toContain('You seem to be offline');
    phone.close();
    expect(phone.faults).toEqual([]);
  },
});
