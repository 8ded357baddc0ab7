import { cloneElement, type ReactElement } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** What React Native's lists give each of their cells. It is documented nowhere. */
export interface ListCellProps {
  cellKey: string;
  index: number;
  onCellLayout?: (event: LayoutChangeEvent, cellKey: string, index: number) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

type BrowserLayout = LayoutChangeEvent['nativeEvent'] & { target: HTMLElement };

/**
 * Has a sticky header tell its list where it stands. It is measured inside the box that makes it
 * stick, hence always at the top, and a list that believes this draws too few rows or all of them.
 */
export function placeStickyCell(cell: ReactElement<ListCellProps>) {
  const { onCellLayout } = cell.props;
  return cloneElement(cell, {
    onCellLayout(event, cellKey, index) {
      const { layout, target } = event.nativeEvent as BrowserLayout;
      // The box may be stuck elsewhere. What follows it begins where its own place ends.
      const following = target.parentElement?.nextElementSibling as HTMLElement;
      const place = { ...layout, y: following.offsetTop - layout.height };
      onCellLayout?.({ ...event, nativeEvent: { layout: place } }, cellKey, index);
    },
  });
}
