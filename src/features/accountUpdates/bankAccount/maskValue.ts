/** Hides the characters from one place up to another, or up to the end, and keeps the length. */
export function maskValue(
  value: string | null | undefined,
  startingIndex: number,
  endingIndex = Number.POSITIVE_INFINITY,
) {
  if (!value) return '';
  if (startingIndex > value.length) throw new Error('startingIndex out of bound');
  const end = Math.min(endingIndex, value.length);
  if (startingIndex > end) throw new Error('startingIndex cannot be larger than endingIndex');
  return value.slice(0, startingIndex) + 'X'.repeat(end - startingIndex) + value.slice(end);
}
