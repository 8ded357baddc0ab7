import { isSameDay } from 'date-fns/isSameDay';
import { subDays } from 'date-fns/subDays';

export interface TransactionSection<Row> {
  /** "today", "yesterday", or when the first row of an older day was created. */
  subTitle: string;
  data: Row[];
  sectionIndex: number;
}

function getSubTitle(createdAt: string, today: number) {
  if (isSameDay(createdAt, today)) return 'today';
  return isSameDay(createdAt, subDays(today, 1)) ? 'yesterday' : createdAt;
}

/** Groups the rows of a list by the day on which they were created, in the order of the list. */
export function getDateBasedSections<Row>(
  rows: readonly Row[],
  getDate: (row: Row) => string | null | undefined,
  today: number,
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
        subTitle: getSubTitle(createdAt, today),
        data: [row],
        sectionIndex: sections.size,
      });
  }
  return [...sections.values()];
}
