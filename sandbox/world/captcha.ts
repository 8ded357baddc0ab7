export type CaptchaProof = { captcha?: string; captchaMode?: string };

/** What the captcha page hands out. */
export const PERSONS_TOKEN = 'sandbox-person';

/** Only the app's own screens send the invisible kind; the web pages have theirs. */
export function isPerson({ captcha, captchaMode }: CaptchaProof) {
  return captchaMode !== 'INVISIBLE' || captcha === PERSONS_TOKEN;
}
