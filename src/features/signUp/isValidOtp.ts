import { isProductionRelease } from '#/platform/buildConfig';

/** Whether a code that proves a new number or address is long enough to be sent. */
export function isValidOtp(otp: string) {
  return otp.length >= (isProductionRelease() ? 6 : 4);
}
