import { cloneElement, type ReactElement } from 'react';
import type { ListCellProps } from './stickyListCell';

/** The box that makes a header stick tells the header's own `onLayout` where the box stands. */
export function placeStickyCell(cell: ReactElement<ListCellProps>) {
  const { cellKey, index, onCellLayout } = cell.props;
  return cloneElement(cell, {
    onCellLayout: undefined,
    onLayout: (event) => onCellLayout?.(event, cellKey, index),
  });
}
