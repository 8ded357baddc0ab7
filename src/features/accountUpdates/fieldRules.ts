const GSTIN_LENGTH = 15;
const SHORTEST_COMMENT = 50;

export function isValidGstin(text: string | null | undefined) {
  return text?.trim().length === GSTIN_LENGTH;
}

/** An answer to a reviewer has to say something. */
export function isValidMerchantComment(text: string | null | undefined) {
  return (text?.trim().length ?? 0) >= SHORTEST_COMMENT;
}
