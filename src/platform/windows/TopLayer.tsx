/*
 * Portals its children into the document's body, in a fixed layer at z-index 10,000 that lets
 * pointer events through wherever no child takes them.
 */
import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';

/** Draws over the whole app, open modal windows included. */
export function TopLayer({ children }: { children: ReactNode }) {
  return createPortal(<View style={styles.layer}>{children}</View>, document.body);
}

const styles = StyleSheet.create({
  layer: {
    position: 'fixed',
    inset: 0,
    zIndex: 10_000,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  } as object,
});
