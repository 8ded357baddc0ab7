import type { Ref } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import { os } from '#/platform/os';

type TransactionSectionListProps<Row, Section> = SectionListProps<Row, Section> & {
  ref?: Ref<SectionList<Row, Section>>;
};

/** A sectioned list that is refreshed by pulling it down on iOS only. */
export function TransactionSectionList<Row, Section>({
  refreshControl,
  ...listProps
}: TransactionSectionListProps<Row, Section>) {
  return <SectionList {...listProps} refreshControl={os === 'ios' ? refreshControl : undefined} />;
}
