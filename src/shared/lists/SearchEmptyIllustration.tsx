/*
 * Draws six list rows through a clipping panel and lays `WarningLens` over them, so that the list
 * seems to run on above and below.
 */
import { useId } from 'react';
import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { WarningLens } from './WarningLens';

const panel = { x: 34, y: 4, width: 152, height: 102, rx: 8 };
/**
 * A row starts at `row * 21 - 8`: the first spans -8 to 8 and the last 97 to 113, and the panel,
 * from 4 to 106, cuts both.
 */
const rows = [0, 1, 2, 3, 4, 5];
const blue = '#2B8CFF';
const paleBlue = '#BCD9FF';

/** A magnifying glass over a list, with a warning in its lens. */
export function SearchEmptyIllustration() {
  // Ids are shared by a whole web page, so each copy of the picture needs its own.
  const panelId = useId();
  return (
    <Svg width={220} height={114} viewBox="0 0 220 114" fill="none" aria-hidden>
      <Defs>
        <ClipPath id={panelId}>
          <Rect {...panel} />
        </ClipPath>
      </Defs>
      <Path d="M4 105h24M192 105h24" stroke={blue} strokeWidth={2} strokeLinecap="round" />
      <G clipPath={`url(#${panelId})`}>
        {rows.map((row) => (
          <G key={row} transform={`translate(0 ${row * 21 - 8})`}>
            <Rect
              x={46}
              width={128}
              height={16}
              rx={4}
              fill="#FFFFFF"
              stroke={blue}
              strokeWidth={2}
            />
            <Rect x={54} y={6} width={row % 2 ? 34 : 48} height={4} rx={2} fill={paleBlue} />
          </G>
        ))}
      </G>
      <WarningLens x={112} y={53} />
    </Svg>
  );
}
