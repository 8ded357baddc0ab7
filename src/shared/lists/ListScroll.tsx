import { Children, type ReactElement } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { type ListCellProps, placeStickyCell } from '#/platform/input/stickyListCell';

/** What a list with sticky headers scrolls in, so that it draws the rows that are in sight. */
export function ListScroll({ onScroll, children, ...props }: ScrollViewProps) {
  return (
    <ScrollView
      {...props}
      onScroll={(event) => {
        // A browser reports a list that another screen covers as scrolled to the top.
        if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
      }}
    >
      {Children.map(children, (cell, index) =>
        props.stickyHeaderIndices?.includes(index)
          ? placeStickyCell(cell as ReactElement<ListCellProps>)
          : cell,
      )}
    </ScrollView>
  );
}
