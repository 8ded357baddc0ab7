import { type ComponentType, isValidElement as isDrawnElement } from 'react';

/** Tells a component that can be drawn from a text, a number or nothing. */
export function isValidElement(value: unknown): value is ComponentType<never> {
  if (typeof value === 'function') return true;
  return (
    typeof value === 'object' && value !== null && '$$typeof' in value && !isDrawnElement(value)
  );
}
