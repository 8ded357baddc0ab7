import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { OldIcon } from '#/quarl/icons/drawIcon';

/** A number counts in units of 8 px; a text such as "52px" stands as it is. */
type Offset = number | string;

export interface SnackbarOptions {
  title: string;
  variant?: 'positive' | 'negative' | 'warning' | 'neutral';
  icon?: OldIcon;
  /** Pressing it leaves the snackbar up. */
  action?: { label: string; onClick: () => void };
  /** Adds a close icon, and runs once that has hidden the snackbar. */
  onClose?: () => void;
  maxLines?: number;
  autoHide?: boolean;
  position?: { top?: Offset; right?: Offset; bottom?: Offset; left?: Offset };
}

interface SnackbarControls {
  show: (options: SnackbarOptions) => void;
  close: () => void;
  isVisible: boolean;
}

const SnackbarContext = createContext<SnackbarControls | null>(null);

export default SnackbarContext;

export function useSnackbar() {
  const controls = useContext(SnackbarContext);
  if (!controls) throw new Error('useSnackbar must be used within SnackbarProvider');
  return controls;
}

/** Where nearly every screen puts its messages: 16 px above the safe area, centred. */
export function useSnackbarPosition() {
  const { bottom } = useSafeAreaInsets();
  return { bottom: `${bottom + 16}px`, left: 2 };
}
