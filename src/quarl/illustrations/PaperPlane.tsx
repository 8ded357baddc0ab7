/*
 * Draws a plane from four flat facets, whose shades make the folds.
 */
import { G, Path } from 'react-native-svg';
import { AZURE, PALE } from './colors';

/**
 * `x` and `y` place the drawing's origin and aren't scaled; at scale 1 the plane spans about 92 by
 * 78.
 */
type PaperPlaneProps = { x: number; y: number; scale?: number };

export function PaperPlane({ x, y, scale = 1 }: PaperPlaneProps) {
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path d="M94 4L2 43l25 10Z" fill={AZURE} />
      <Path d="M94 4L27 53l36 19Z" fill="#62AAFF" />
      <Path d="M27 53v29l14-21Z" fill="#0B5FCD" />
      <Path d="M27 53L94 4L41 61Z" fill={PALE} />
    </G>
  );
}
