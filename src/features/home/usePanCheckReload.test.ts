/*
 * Opens the PAN reload hook several times under fake timers and counts the reloads, which add up
 * across visits because the hook keeps its count in its module.
 */
import { expect, test, vi } from 'vitest';
import { createCache } from '#/core/graphql/cache';
import type { ActivationData } from '#/graphql/ActivationData';
import { runHook } from '../../../tests/runHook';
import { usePanCheckReload } from './usePanCheckReload';

const checkedBy = (panVerificationStatus: string) =>
  ({
    business: { type: { value: 'UNREGISTERED' } },
    stakeholder: { panVerificationStatus },
  }) as ActivationData;

test('while a PAN is being checked each visit asks once more, three times in a run', async () => {
  vi.useFakeTimers();
  const reload = vi.fn();
  const visitHome = async (record: ActivationData) => {
    await runHook(
      () => usePanCheckReload(record, reload),
      createCache({ disableCustomMerge: false }),
    );
    // Outlasts the hook's wait of 5000 ms, so a reload that was due has happened before the count
    // is read.
    await vi.advanceTimersByTimeAsync(20_000);
    return reload.mock.calls.length;
  };

  expect(await visitHome(checkedBy('VERIFIED'))).toBe(0);
  // The fourth visit starts no timer, as three reloads have been counted by then.
  for (const reloads of [1, 2, 3, 3]) {
    expect(await visitHome(checkedBy('PENDING'))).toBe(reloads);
  }
});
