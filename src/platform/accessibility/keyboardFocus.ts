import type { ViewStyle } from 'react-native';

/** Colours the ring that a browser draws around a control reached by keyboard, and no other time. */
export function focusRing(color: string): ViewStyle {
  return { outlineColor: color, outlineWidth: 2, outlineOffset: 3 };
}

/** For fields that show their focus themselves. */
export const noFocusRing = { outlineStyle: 'none' } as unknown as ViewStyle;

/**
 * Buttons answer to the keyboard by themselves. Other controls are pressed by
 * the key that their role promises: links by Enter, switches and boxes by Space.
 * Tab passes over those that the arrow keys reach.
 */
export function pressByKey(key: 'Enter' | ' ', onPress: () => void, isReachedByTab = true) {
  return {
    tabIndex: isReachedByTab ? (0 as const) : (-1 as const),
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== key) return;
      event.preventDefault();
      // A link may stand in a card that is a button itself.
      event.stopPropagation();
      onPress();
    },
  };
}

/** For the box around controls that nobody may press for a moment. They keep the focus meanwhile. */
export const closedToKeys = {
  onKeyDownCapture: (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    event.stopPropagation();
  },
};

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** For the box around a group of radio buttons or tabs: arrow keys choose the next one. */
export function chooseByArrows(role: 'radio' | 'tab') {
  return {
    onKeyDown: (event: KeyboardEvent) => {
      const step = STEPS[event.key];
      if (!step) return;
      event.preventDefault();
      const group = event.currentTarget as HTMLElement;
      const choices = [
        ...group.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`),
      ];
      const current = choices.indexOf(document.activeElement as HTMLElement);
      const next = choices[(current + step + choices.length) % choices.length];
      next?.focus();
      next?.click();
    },
  };
}

/** For the box around a grid of buttons: arrow keys move the focus by cell and by row. */
export function walkByArrows(columns: number) {
  const steps: Record<string, number> = {
    ArrowLeft: -1,
    ArrowRight: 1,
    ArrowUp: -columns,
    ArrowDown: columns,
  };
  return {
    onKeyDown: (event: KeyboardEvent) => {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault();
      const grid = event.currentTarget as HTMLElement;
      const cells = [...grid.querySelectorAll<HTMLElement>('[role=button]')];
      const current = cells.indexOf(document.activeElement as HTMLElement);
      if (current >= 0) cells[current + step]?.focus();
    },
  };
}
