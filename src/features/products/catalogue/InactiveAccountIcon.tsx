/*
 * Draws a fixed picture of a page with a folded corner between four scan brackets, hidden from
 * screen readers.
 */
import { G, Path, Rect, Svg } from 'react-native-svg';
import { GOOD, INK, MIST, PALE } from '#/quarl/illustrations/colors';
import { Leaf } from '#/quarl/illustrations/Leaf';

/** A form that is about to be scanned. */
export function InactiveAccountIcon() {
  // The leaf lies at the back, the white page covers it, and fold and text lines come on top, so
  // the order matters. The page's outline cuts its corner from 78,32 to 100,54 and the fold starts
  // along that same edge; move one and the other has to follow.
  return (
    <Svg width={136} height={149} viewBox="0 0 136 149" aria-hidden>
      <Leaf x={4} y={16} width={128} height={118} fill={MIST} />
      <Path d="M36 38a6 6 0 0 1 6-6h36l22 22v57a6 6 0 0 1-6 6H42a6 6 0 0 1-6-6Z" fill="#FFFFFF" />
      <Path d="M78 32l22 22H84a6 6 0 0 1-6-6Z" fill={INK} />
      <Rect x={46} y={46} width={22} height={6} rx={3} fill={INK} />
      <Rect x={46} y={66} width={44} height={4} rx={2} fill={PALE} />
      <Rect x={46} y={78} width={44} height={4} rx={2} fill={PALE} />
      <Rect x={46} y={90} width={36} height={4} rx={2} fill={PALE} />
      <Rect x={46} y={102} width={26} height={4} rx={2} fill={PALE} />
      <G fill="none" stroke={GOOD} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M8 24V12a8 8 0 0 1 8-8h12M108 4h12a8 8 0 0 1 8 8v12" />
        <Path d="M8 125v12a8 8 0 0 0 8 8h12M108 145h12a8 8 0 0 0 8-8v-12" />
      </G>
    </Svg>
  );
}
