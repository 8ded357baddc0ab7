import { createContext, useContext } from 'react';

export type ModalVariant = 'centered' | 'fullscreen' | 'bottomsheet';

interface ModalSurroundings {
  variant: ModalVariant;
  onClose?: () => void;
  closeTestID?: string;
}

/** What the parts of a modal lay themselves out by. */
export const ModalContext = createContext<ModalSurroundings>({ variant: 'centered' });

export function useModal() {
  return useContext(ModalContext);
}
