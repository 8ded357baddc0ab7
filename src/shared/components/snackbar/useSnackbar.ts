import { createContext, useContext } from 'react';
import type { OldIcon } from '#/quarl/icons/drawIcon';

export interface SnackbarOptions {
  title: string;
  variant?: 'positive' | 'negative' | 'warning' | 'neutral';
  icon?: OldIcon;
  /** Pressing it leaves the snackbar up. */
  action?: { label: string; onClick: () => void };
  /** Adds a close icon, and runs once that has hidden the snackbar. */
  onClose?: () => void;
  /** Left out, the whole title shows. */
  maxLines?: number;
  autoHide?: boolean;
  /** For what concerns the whole app. Anything else ends with the screen that it was shown on. */
  outlivesScreen?: boolean;
  /**
   * For what is true on every screen until its caller takes it away. Messages go first, and leave it
   * as it was.
   */
  isStanding?: boolean;
}

interface SnackbarControls {
  /** Messages are shown one after the other. Returns what takes away this one. */
  show: (options: SnackbarOptions) => () => void;
  /** Takes away all but what is standing. */
  close: () => void;
  /** For the next try: what went wrong before it no longer counts. */
  closeFailure: () => void;
  isVisible: boolean;
}

const SnackbarContext = createContext<SnackbarControls | null>(null);

export default SnackbarContext;

export function useSnackbar() {
  const controls = useContext(SnackbarContext);
  if (!controls) throw new Error('useSnackbar must be used within SnackbarProvider');
  return controls;
}
