import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { captureError, ErrorRank, init } from '#/core/errors/ErrorReporter';
import { buildConfig } from '#/platform/buildConfig';
import { checkForUpdate, getRunningUpdate } from '#/platform/lifecycle/updates';
import appConfig from '../../../app.json';

function reportFailure(origin: string) {
  return (error: unknown) =>
    captureError(error, { rank: ErrorRank.P2, tags: { module: 'Codepush', origin } });
}

/** Errors of a running update are filed under the update, not under the app that carries it. */
async function nameRunningUpdate() {
  const update = await getRunningUpdate();
  if (!update || !buildConfig.SENTRY_DSN) return;
  init({
    dsn: buildConfig.SENTRY_DSN,
    environment: buildConfig.STAGE,
    version: `${appConfig.expo.slug}@${update.appVersion}-codepush:${update.label}`,
  });
}

async function trackRollback() {
  const update = await checkForUpdate();
  if (!update?.failedInstall) return;
  AnalyticsTracker.track({
    objectName: 'Codepush',
    actionName: 'Rollback',
    screen: 'Any',
    properties: { label: update.label },
  });
}

/** Says once a start which update runs, and whether one had to be taken back. */
export function reportUpdates() {
  nameRunningUpdate().catch(reportFailure('getUpdateMetadata'));
  trackRollback().catch(reportFailure('checkForUpdate'));
}
