/*
 * Checks that useSelfServeWorkflow stops loading when it is turned off before an answer has come.
 * Otherwise a screen would wait for a status that nobody is fetching.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { createCache } from '#/core/graphql/cache';
import { runHook } from '../../../tests/runHook';
import { useSelfServeWorkflow } from './useSelfServeWorkflow';

// The hook asks the router and the snackbar for these, and neither is needed here.
vi.mock('#/routes/useIsInFront', () => ({ useIsInFront: () => true }));
vi.mock('#/shared/components/snackbar/useFailureSnackbar', () => ({
  useFailureSnackbar: () => () => {},
}));

test('nobody waits for a status that turns out not to be asked for', async () => {
  const cache = createCache({ disableCustomMerge: false });
  const { results, change } = await runHook(() => {
    // The switch is state inside the hook, so the test can flip it between renders.
    const [isEnabled, setIsEnabled] = useState(true);
    const options = { isEnabled, failureText: '' };
    return { ...useSelfServeWorkflow('MERCHANT_UPDATE_GSTIN', options), setIsEnabled };
  }, cache);
  expect(results.at(-1)).toMatchObject({ isLoading: true });
  await change(() => results.at(-1)?.setIsEnabled(false));
  expect(results.at(-1)).toMatchObject({ isLoading: false, workflow: undefined });
});
