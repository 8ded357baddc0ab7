/*
 * Runs the same phone tests once per system; `startPhones.ts` provides the sandbox's address to
 * both projects.
 */
import { defineConfig } from 'vitest/config';

const onPhone = (os: 'android' | 'ios') => ({
  test: {
    name: os,
    include: ['tests/phones/*.phone.ts'],
    provide: { os },
    testTimeout: 30_000,
  },
});

export default defineConfig({
  test: {
    globalSetup: 'tests/phones/startPhones.ts',
    projects: [onPhone('android'), onPhone('ios')],
  },
});
