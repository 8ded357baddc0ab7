/*
 * Sets up the splash, analytics, error reporting and Google sign-in in one synchronous pass.
 * `beforeDrawing.ts` calls it ahead of its other steps, and nothing is returned or awaited.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { init as initErrorReporter } from '#/core/errors/ErrorReporter';
import { getRelease } from '#/core/errors/release';
import { GoogleSignInOptions } from '#/core/signIn/GoogleSignInOptions';
import { buildConfig } from '#/platform/buildConfig';
import { keepSplash } from '#/platform/lifecycle/splash';
import { configureGoogleSignIn } from '#/platform/otherApps/googleSignIn';

/** What must be ready before anything is drawn. */
export function initialiseServices() {
  keepSplash();
  AnalyticsTracker.init({
    segmentApiKey: buildConfig.SEGMENT_API_KEY,
    tanagerApiKey: buildConfig.TANAGER_API_KEY,
    tanagerApiUrl: buildConfig.TANAGER_API_URL,
    tanagerAppName: buildConfig.TANAGER_APP_NAME,
    segmentConfiguration: { debug: false, trackAppLifecycleEvents: true },
  });
  // Without a DSN error reporting is left out, and the rest of the set-up still runs.
  if (buildConfig.SENTRY_DSN) {
    // The release is spread last, so its fields win over any of the same name above.
    initErrorReporter({
      dsn: buildConfig.SENTRY_DSN,
      environment: buildConfig.STAGE,
      ...getRelease(),
    });
  }
  configureGoogleSignIn(GoogleSignInOptions);
}
