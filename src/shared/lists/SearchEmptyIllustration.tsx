import { useId } from 'react';
import Svg, { Circle, ClipPath, Defs, Ellipse, G, Path, Rect } from 'react-native-svg';

const panel = { x: 34, y: 4, width: 152, height: 102, rx: 8 };
const rows = [0, 1, 2, 3, 4, 5];
const blue = '#2B8CFF';
const paleBlue = '#BCD9FF';

/** A magnifying glass over a list, with a warning in its lens. */
export function SearchEmptyIllustration() {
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
      <Ellipse cx={118} cy={106} rx={34} ry={4} fill="#162F56" opacity={0.08} />
      <Path d="m132 74 18 20" stroke={blue} strokeWidth={8} strokeLinecap="round" />
      <Circle cx={112} cy={53} r={29} fill="#FFFFFF" stroke={blue} strokeWidth={3} />
      <Path
        d="M112 37.5 128 65H96Z"
        fill={paleBlue}
        stroke={paleBlue}
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Path d="M112 47v8M112 60v.2" stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
}
