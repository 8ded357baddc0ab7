/*
 * Checks that flags which were not read give undefined, while a flag that is off or absent gives
 * false.
 */
import { expect, test } from 'vitest';
import { isFeatureEnabled, MerchantFeatureFlagNames } from './merchantFeatureFlags';

/**
 * displayText is there because the query's type demands it; isFeatureEnabled ignores it.
 */
const flag = (name: string, isEnabled: boolean) => ({ name, isEnabled, displayText: '' });

test.each([
  [undefined, undefined],
  [[], false],
  [[flag('es_on_demand', false)], false],
  [[flag('paymentlinks_v2', true)], false],
  [[flag('es_on_demand', true)], true],
])('flags %o: %s', (flags, isEnabled) => {
  expect(isFeatureEnabled(flags, MerchantFeatureFlagNames.ON_DEMAND_SETTLEMENTS)).toBe(isEnabled);
});
