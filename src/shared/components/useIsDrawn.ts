import { useDeferredValue } from 'react';

/**
 * False while the component is first drawn, and true in the drawing that follows at once: for
 * what lets the figures of its screen go first.
 */
export const useIsDrawn = () => useDeferredValue(true, false);
