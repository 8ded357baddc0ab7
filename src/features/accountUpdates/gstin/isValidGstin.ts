/**
 * Tells whether a text has 15 characters once trimmed; null fails.
 */
const GSTIN_LENGTH = 15;

export function isValidGstin(text: string | null | undefined) {
  return text?.trim().length === GSTIN_LENGTH;
}
