/*
 * Carries the selection, its handler and the look from a control to its options. Null stands for
 * no control above, which the hook turns into an error, so its callers needn't check.
 */
import { createContext, useContext } from 'react';

interface SegmentControlState {
  value: string | undefined;
  onChange: (value: string) => void;
  variant: 'outlined' | 'filled';
  size: 'small' | 'medium';
}

export const SegmentControlContext = createContext<SegmentControlState | null>(null);

export function useSegmentControlContext() {
  const state = useContext(SegmentControlContext);
  if (!state) {
    throw new Error('useSegmentControlContext must be used within a SegmentControlProvider');
  }
  return state;
}
