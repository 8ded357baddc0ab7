import { expect, test, vi } from 'vitest';

const buildConfig = vi.hoisted(() => ({ isProductionRelease: vi.fn() }));
vi.mock('#/platform/buildConfig', () => buildConfig);

import { isValidOtp } from './isValidOtp';

test.each([
  [true, '12345', false],
  [true, '1234567', true],
  [false, '123', false],
  [false, 'abcd', true],
])('in production: %s, the code %s is enough: %s', (isProduction, otp, isEnough) => {
  buildConfig.isProductionRelease.mockReturnValue(isProduction);
  expect(isValidOtp(otp)).toBe(isEnough);
});
