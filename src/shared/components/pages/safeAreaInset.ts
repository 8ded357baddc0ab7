import type { Edges } from 'react-native-safe-area-context';

type InsetRule = 'always' | 'never';

export interface ForceInset {
  top?: InsetRule;
  right?: InsetRule;
  bottom?: InsetRule;
  left?: InsetRule;
}

export const SAFE_AREA_FORCE_INSET = { top: 'always', bottom: 'never' } as const;

/** The caller's rules laid over the usual ones; an edge that nobody names keeps clear too. */
export function getSafeEdges(forceInset: ForceInset = {}): Edges {
  const rules: ForceInset = { ...SAFE_AREA_FORCE_INSET, ...forceInset };
  return (['top', 'right', 'bottom', 'left'] as const).filter((edge) => rules[edge] !== 'never');
}
