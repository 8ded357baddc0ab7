type CaptchaAnswer = { token?: string; error?: string; isClosed?: boolean };

/** What the captcha page says; nothing when it speaks of something else. */
export function readCaptchaAnswer(text: string): CaptchaAnswer | undefined {
  try {
    const { token, error, isClosed }: CaptchaAnswer = JSON.parse(text) ?? {};
    return token || error || isClosed ? { token, error, isClosed } : undefined;
  } catch {
    return undefined;
  }
}
