/** Phones move the focus of an attached keyboard themselves. */
export function walkByArrows(_columns: number) {
  return {};
}
