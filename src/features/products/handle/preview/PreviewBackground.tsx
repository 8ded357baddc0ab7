/*
 * Draws a gradient page with a zigzag line over it, clipped to a band in the upper part. The line
 * is a single path, built once when the module loads from the page's width and the number of
 * folds.
 */
import { useId } from 'react';
import Svg, {
  ClipPath,
  Defs,
  LinearGradient,
  Path,
  Rect,
  Stop,
  type SvgProps,
} from 'react-native-svg';

const PAGE = { width: 1440, height: 3200 };
const FOLDS = 12;
const FOLD = { width: PAGE.width / FOLDS, height: 90 };
const BANDS = 9;

/** One line that zigzags over the page and back, a little lower each time. */
const BANDS_PATH = Array.from({ length: BANDS }, (_, band) => {
  // Even rows run to the right, odd ones back to the left. A fold goes 60 across and 90 up, then
  // 60 across and 90 down, so twelve of them cover the 1440 exactly. The closing v110 starts the
  // next row 110 lower.
  const direction = band % 2 === 0 ? 1 : -1;
  const fold = `l${(direction * FOLD.width) / 2}-${FOLD.height}l${(direction * FOLD.width) / 2} ${FOLD.height}`;
  return `${fold.repeat(FOLDS)}v110`;
}).join('');

/** What the page on which customers pay lies on. */
export function PreviewBackground(props: SvgProps) {
  // The gradients and the clip path are found by id, so the prefix keeps two mounted copies of the
  // drawing apart.
  const id = useId();
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${PAGE.width} ${PAGE.height}`} {...props}>
      <Defs>
        <LinearGradient id={`${id}-sky`} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#BCD9FF" />
          <Stop offset="0.6" stopColor="#0E68DE" />
          <Stop offset="1" stopColor="#094FAD" />
        </LinearGradient>
        <LinearGradient id={`${id}-line`} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#7FE3F5" stopOpacity="0.5" />
          <Stop offset="1" stopColor="#2B8CFF" stopOpacity="0.5" />
        </LinearGradient>
        <ClipPath id={`${id}-band`}>
          <Rect y={224} width={PAGE.width} height={PAGE.height / 3} />
        </ClipPath>
      </Defs>
      <Rect {...PAGE} fill="#FFFFFF" />
      <Rect {...PAGE} fill={`url(#${id}-sky)`} />
      <Path
        d={`M0 324${BANDS_PATH}`}
        fill="none"
        stroke={`url(#${id}-line)`}
        strokeWidth={6}
        clipPath={`url(#${id}-band)`}
      />
    </Svg>
  );
}
