const TOP = 100;
const LEAST_MOVE = 5;

interface Scroll {
  areVisible: boolean;
  offset: number;
  lastOffset: number;
  /** Where the list ends. */
  maxOffset: number;
}

export const isNearTop = (offset: number) => offset < TOP;

/** The filters make way when the merchant scrolls down, and come back on the way up. */
export function showsFilters({ areVisible, offset, lastOffset, maxOffset }: Scroll) {
  if (isNearTop(offset)) return true;
  // Hiding the filters makes the list higher, which changes the offset without any scrolling.
  if (offset >= maxOffset) return areVisible;
  const move = offset - lastOffset;
  return Math.abs(move) > LEAST_MOVE ? move < 0 : areVisible;
}
