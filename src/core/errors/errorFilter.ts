/**
 * How the server answers an unknown PIN code or IFSC, which is a typing mistake and no fault of the
 * app.
 */
export const BENIGN_MESSAGES = new Map([
  ['addressByPincode', 'no db records found.'],
  ['bankDetails', 'not found'],
]);

type Report = { message?: string; tags?: Record<string, unknown> };

/** The report as it is, or null when it isn't worth sending. */
export function filterSentryErrors<R extends Report>(report: R): R | null {
  const operationName = report.tags?.operationName;
  if (typeof operationName !== 'string') return report;
  const benignMessage = BENIGN_MESSAGES.get(operationName);
  const isBenign = benignMessage !== undefined && benignMessage === report.message?.toLowerCase();
  return isBenign ? null : report;
}
