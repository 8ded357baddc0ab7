/*
 * Puts a modal's children on a sheet; swiping it down calls the modal's `onClose`.
 */
import type { ReactNode } from 'react';
import { SheetPanel } from '#/quarl/SheetPanel';
import { useModal } from './ModalContext';

export function BottomSheetPanel({ children }: { children: ReactNode }) {
  const { onClose } = useModal();
  return <SheetPanel onSwipeDown={onClose}>{children}</SheetPanel>;
}
