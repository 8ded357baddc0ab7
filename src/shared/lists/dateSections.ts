import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';

export interface TransactionSection<Row> {
  /** "today", "yesterday", or when the first row of an older day was created. */
  subTitle: string;
  data: Row[];
  sectionIndex: number;
}

function getSubTitle(createdAt: string) {
  if (isToday(createdAt)) return 'today';
  return isYesterday(createdAt) ? 'yesterday' : createdAt;
}

/** Groups the rows of a list by the day on which they were created, in the order of the list. */
export function getDateBasedSections<Row>(
  rows: readonly Row[],
  getDate: (row: Row) => string | null | undefined,
): TransactionSection<Row>[] {
  const sections = new Map<string, TransactionSection<Row>>();

  for (const row of rows) {
    const createdAt = getDate(row);
    if (!createdAt) continue;
    const day = new Date(createdAt).toDateString();
    const section = sections.get(day);
    if (section) section.data.push(row);
    else
      sections.set(day, {
        subTitle: getSubTitle(createdAt),
        data: [row],
        sectionIndex: sections.size,
      });
  }
  return [...sections.values()];
}
