/*
 * Arranges a foldable section whose header fills the row up to a chevron, which points up while
 * the section is open and down while it is closed. Opening and closing are left to Foldable, which
 * receives onToggle and the children through the rest of the props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronDownIcon } from '#/quarl/icons/ChevronDown';
import { ChevronUpIcon } from '#/quarl/icons/ChevronUp';
import { Foldable } from '#/shared/components/rows/Foldable';

interface FoldProps {
  header: ReactNode;
  /**
   * Left out, it counts as true.
   */
  isOpenAtFirst?: boolean;
  onToggle?: () => void;
  children: ReactNode;
}

/** A part of the details that can be closed. */
export function Fold({ header, isOpenAtFirst = true, ...foldable }: FoldProps) {
  return (
    <Foldable
      {...foldable}
      isOpenAtFirst={isOpenAtFirst}
      headerStyle={styles.header}
      header={(isOpen) => (
        <>
          <View style={styles.title}>{header}</View>
          {isOpen ? <ChevronUpIcon size="large" /> : <ChevronDownIcon size="large" />}
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 8, padding: 16 },
  title: { flex: 1 },
});
