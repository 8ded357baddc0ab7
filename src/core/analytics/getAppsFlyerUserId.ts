import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { getAttributionId } from '#/platform/reports/attribution';

let id: Promise<string> | undefined;

/**
 * The attribution service's id of this installation, which every event carries; empty if the
 * service doesn't answer.
 */
export function getAppsFlyerUserId() {
  id ??= getAttributionId().catch((error) => {
    // A failure isn't kept, so that the next event asks again.
    id = undefined;
    captureError(error, {
      rank: ErrorRank.P2,
      tags: { module: 'Analytics', origin: 'getAppsFlyerUserId' },
    });
    return '';
  });
  return id;
}
