/** Where the next page begins; nothing when the last one wasn't full and so was the end. */
export function getNextOffset(
  rowCount: number,
  lastOffset: number,
  pageSize: number,
  mostRows = Infinity,
) {
  const nextOffset = lastOffset + pageSize;
  const isLastPageFull = rowCount > 0 && rowCount % pageSize === 0;
  return isLastPageFull && nextOffset < mostRows ? nextOffset : undefined;
}

/**
 * The rows to show, of those that count for the next page. Some came twice, since new records move
 * older ones on to the next page, and some places are empty, since the server didn't have them.
 */
export function pickRows<Row extends { id: string }>(rows: readonly (Row | null)[]): Row[] {
  const known = rows.filter((row) => row !== null);
  return [...new Map(known.map((row) => [row.id, row])).values()];
}
