import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { getAttributionId } from '#/platform/reports/attribution';

/** The empty text when the attribution service can't say. */
export async function getAppsFlyerUserId() {
  try {
    return await getAttributionId();
  } catch (error) {
    captureError(error, {
      rank: ErrorRank.P2,
      tags: { module: 'Analytics', origin: 'getAppsFlyerUserId' },
    });
    return '';
  }
}
