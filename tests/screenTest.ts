import { test as base, expect } from '@playwright/test';
import { demoSignIns } from '../sandbox/demoSignIns';
import type { ScenarioName } from '../sandbox/scenarios/scenarios';
import type { MessageRecord, PushTokenRecord } from '../sandbox/world/records';
import type { Decision } from '../sandbox/world/reviews';
import type { WorkflowKind } from '../sandbox/world/selfServe';
import type { CollectedItem, ForcedFailure, ReceivedRequest } from '../sandbox/world/world';
import { control, leaveOnDevice, sandboxUrl, shownOnce, signIn } from './sandboxSession';

export { demoSignIns, expect, signIn };

type AnalyticsEvent = {
  type: 'track' | 'identify';
  objectName?: string;
  actionName?: string;
  screen?: string;
  properties?: Record<string, unknown>;
};

type ErrorReport = {
  /** Of a report about a text; one about an error has an exception. */
  message?: string;
  exception?: { type: string; value: string };
  level: string;
  tags: Record<string, string>;
};

type Received = {
  /** What went to the first analytics service; they leave in bursts, so poll for them. */
  events: AnalyticsEvent[];
  /** What went to the crash service. */
  errors: ErrorReport[];
  /** All that went to any service below /collect, as it came. */
  collected: CollectedItem[];
  /** Every root field that the app asked for, in order. */
  requests: ReceivedRequest[];
  /** SMS and e-mails that the company would have sent. */
  messages: MessageRecord[];
  pushTokens: PushTokenRecord[];
};

type HeldAnswer = {
  /** Lets the answer go, once the app has asked for it. */
  release: () => Promise<void>;
};

export type Sandbox = {
  url: string;
  /** A page of another origin, which speaks to the app as the company's pages do. */
  foreignUrl: string;
  /** Starts this test's world afresh. With `startAt`, the server's clock begins there. */
  use: (scenario: ScenarioName, options?: { startAt?: Date | string }) => Promise<void>;
  /** Makes the next calls (one, unless told otherwise) of a query or mutation go wrong. */
  fail: (
    field: string,
    failure: Omit<ForcedFailure, 'field' | 'times'> & { times?: number },
  ) => Promise<void>;
  /** Keeps back the next answer to a query or mutation until it is released, or else for good. */
  hold: (field: string) => Promise<HeldAnswer>;
  /** Sets what the stand-in for a device ability answers. */
  device: (ability: string, answer: unknown) => Promise<void>;
  remoteConfig: (values: Record<string, unknown>) => Promise<void>;
  /** Lets the company decide about the papers of whoever is signed in, or about a change. */
  review: (decision: Decision, change?: WorkflowKind) => Promise<void>;
  received: () => Promise<Received>;
  /** The one-time code that went out last, to anyone or to this number or address; waits for the first. */
  lastCode: (recipient?: string) => Promise<string>;
};

type Fixtures = {
  /** With true, the app has never been opened on the device and begins with its walkthrough. */
  isFirstLaunch: boolean;
  sandbox: Sandbox;
};

export const test = base.extend<Fixtures>({
  baseURL: async ({ browserName: _ }, use) => use(sandboxUrl()),
  async page({ page }, use) {
    await use(page);
    // The app may still be asking when a test ends.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  },
  isFirstLaunch: [false, { option: true }],
  sandbox: [
    async ({ context, isFirstLaunch }, use, { testId, retry, repeatEachIndex }) => {
      const world = `${testId}-${retry}-${repeatEachIndex}`;
      await context.addCookies([{ name: 'sandbox_world', value: world, url: sandboxUrl() }]);
      if (!isFirstLaunch) await leaveOnDevice(context, shownOnce);

      const received = () => control<Received>(context, 'received');
      const { foreignUrl } = await control<{ foreignUrl: string }>(context, 'addresses');
      await use({
        url: sandboxUrl(),
        foreignUrl,
        use: (scenario, options) => control(context, 'scenario', { scenario, ...options }),
        fail: (field, failure) => control(context, 'failures', { field, ...failure }),
        async hold(field) {
          await control(context, 'hold', { field });
          return { release: () => expect(() => control(context, 'release', { field })).toPass() };
        },
        device: (ability, answer) => control(context, 'device', { [ability]: answer }),
        remoteConfig: (values) => control(context, 'remote-config', values),
        review: (decision, change) => control(context, 'review', { decision, change }),
        received,
        async lastCode(recipient) {
          let lastCode = '';
          const readLastCode = async () => {
            const { messages } = await received();
            const isMeant = ({ to, code }: MessageRecord) =>
              Boolean(code) && (!recipient || to === recipient);
            lastCode = messages.findLast(isMeant)?.code ?? '';
            return lastCode;
          };
          await expect.poll(readLastCode).not.toBe('');
          return lastCode;
        },
      });
      await control(context, 'end');
    },
    { auto: true },
  ],
});
