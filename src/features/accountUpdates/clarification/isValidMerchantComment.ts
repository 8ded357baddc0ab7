const SHORTEST_COMMENT = 50;

/** An answer to a reviewer has to say something. */
export function isValidMerchantComment(text: string | null | undefined) {
  return (text?.trim().length ?? 0) >= SHORTEST_COMMENT;
}
