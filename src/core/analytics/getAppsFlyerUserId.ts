import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { getAttributionId } from '#/platform/reports/attribution';

let id: Promise<string> | undefined;

/** Every event asks for it. The empty text when the attribution service can't say. */
export function getAppsFlyerUserId() {
  id ??= getAttributionId().catch((error) => {
    // Else every later event would fail to learn it, too.
    id = undefined;
    captureError(error, {
      rank: ErrorRank.P2,
      tags: { module: 'Analytics', origin: 'getAppsFlyerUserId' },
    });
    return '';
  });
  return id;
}
