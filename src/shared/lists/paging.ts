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

/** Removes rows that came twice: new records move older ones on to the next page. */
export function dropRepeats<Row extends { id: string }>(rows: readonly Row[]): Row[] {
  return [...new Map(rows.map((row) => [row.id, row])).values()];
}
