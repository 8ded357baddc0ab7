import { useDeferredValue } from 'react';

/**
 * False during a component's first render and true right after, for content that may appear after
 * the screen's figures.
 */
export const useIsDrawn = () => useDeferredValue(true, false);
