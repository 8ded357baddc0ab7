/** Read anew at every sampling decision; start-up sets the remotely configured rate. */
export const SENTRY_CONFIG = { traceSampleRate: 0.2 };
