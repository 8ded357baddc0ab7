import { buildConfig, isProductionRelease } from '#/platform/buildConfig';

/** Whether a code that proves a new number or address is long enough to be sent. */
export function isValidOtp(otp: string) {
  return otp.length >= (isProductionRelease() ? 6 : 4);
}

/** The same for the code with which somebody signs up by e-mail; the QA server sends long ones, too. */
export function isValidEmailOtp(otp: string) {
  return otp.length >= (['production', 'QA'].includes(buildConfig.STAGE) ? 6 : 4);
}
