export type GoogleAccount = { email: string; idToken: string };

/** "dismissed": the person closed Google's sheet, or one is already open. */
export class GoogleSignInError extends Error {
  constructor(
    message: string,
    readonly reason: 'dismissed' | 'failed',
  ) {
    super(message);
  }
}
