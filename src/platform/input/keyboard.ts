const LEAST_KEYBOARD_HEIGHT = 120;

type HeightListener = (height: number) => void;

/**
 * Only text fields lose the focus; a button keeps it, so that closing a dialog can return to it.
 */
export function dismissKeyboard() {
  const { activeElement } = document;
  const isField =
    activeElement instanceof HTMLInputElement || activeElement instanceof HTMLTextAreaElement;
  if (isField) activeElement.blur();
}

/** For a box whose taps, where no control inside takes them, end typing: a browser does so by itself. */
export const dismissKeyboardOnTap = {};

/** How much of the page the on-screen keyboard covers: 0 on a computer, which has none. */
function getCoveredHeight() {
  const { height = innerHeight, scale = 1 } = window.visualViewport ?? {};
  const covered = Math.round(innerHeight - height * scale);
  return covered >= LEAST_KEYBOARD_HEIGHT ? covered : 0;
}

function onCoveredHeightChange(listener: HeightListener) {
  let lastHeight = 0;
  const handleResize = () => {
    const height = getCoveredHeight();
    if (height !== lastHeight) listener(height);
    lastHeight = height;
  };
  window.visualViewport?.addEventListener('resize', handleResize);
  return () => window.visualViewport?.removeEventListener('resize', handleResize);
}

/** Calls with the keyboard's height as soon as the platform tells that it comes. */
export function onKeyboardShow(listener: HeightListener) {
  return onCoveredHeightChange((height) => {
    if (height > 0) listener(height);
  });
}

export function onKeyboardHide(listener: () => void) {
  return onCoveredHeightChange((height) => {
    if (height === 0) listener();
  });
}
