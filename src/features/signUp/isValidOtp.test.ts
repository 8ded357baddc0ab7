/*
 * Checks which code lengths are enough for isValidOtp and isValidEmailOtp, with the build
 * configuration mocked for each case.
 */
import { expect, test, vi } from 'vitest';

/**
 * Vitest moves vi.mock above the imports, so the object that it returns has to be hoisted as well.
 */
const build = vi.hoisted(() => ({ buildConfig: { STAGE: '' }, isProductionRelease: vi.fn() }));
vi.mock('#/platform/buildConfig', () => build);

import { isValidEmailOtp, isValidOtp } from './isValidOtp';

test.each([
  [true, '12345', false],
  [true, '1234567', true],
  [false, '123', false],
  [false, 'abcd', true],
])('in production: %s, the code %s is enough: %s', (isProduction, otp, isEnough) => {
  build.isProductionRelease.mockReturnValue(isProduction);
  expect(isValidOtp(otp)).toBe(isEnough);
});

test.each([
  ['production', '12345', false],
  ['QA', '12345', false],
  ['QA', '123456', true],
  ['development', '1234', true],
])('in %s, the code %s from an e-mail is enough: %s', (stage, otp, isEnough) => {
  build.buildConfig.STAGE = stage;
  expect(isValidEmailOtp(otp)).toBe(isEnough);
});
