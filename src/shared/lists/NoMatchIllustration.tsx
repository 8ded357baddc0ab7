/*
 * Draws a fixed picture of 312 by 240 in layers, where each later shape covers the earlier ones:
 * two ground lines, three equal rows inside a clip, then `WarningLens` on top.
 */
import { useId } from 'react';
import Svg, { Circle, ClipPath, Defs, G, Path, Rect, Text } from 'react-native-svg';
import { WarningLens } from './WarningLens';

/**
 * Reaches one unit past the rows on either side, 83 to 230 around 84 to 229, since half of their
 * outline of 2 lies outside them and a tighter frame would shave it off.
 */
const frame = { x: 83, y: 69, width: 147, height: 128.889 };
const rows = [0, 1, 2];
const blue = '#2B8CFF';
const paleBlue = '#BCD9FF';

/** A magnifying glass over the rows of a list. */
export function NoMatchIllustration() {
  const frameId = useId();
  return (
    <Svg width={312} height={240} viewBox="0 0 312 240" fill="none" aria-hidden>
      <Defs>
        <ClipPath id={frameId}>
          <Rect {...frame} />
        </ClipPath>
      </Defs>
      <Path d="M50 181h26M236 181h26" stroke={blue} strokeWidth={2} strokeLinecap="round" />
      <G clipPath={`url(#${frameId})`}>
        {rows.map((row) => (
          <G key={row} transform={`translate(84 ${70 + row * 39})`}>
            <Rect width={145} height={33} rx={4} fill="#FFFFFF" stroke={blue} strokeWidth={2} />
            <Circle cx={17} cy={16.5} r={8} fill={paleBlue} />
            <Rect x={32} y={10} width={46} height={5} rx={2.5} fill={paleBlue} />
            <Rect x={32} y={19} width={30} height={4} rx={2} fill={paleBlue} />
            <Rect x={106} y={10} width={31} height={13} rx={6.5} fill={paleBlue} />
            <Text x={121.5} y={19.5} fontSize={8} fontWeight="bold" textAnchor="middle" fill={blue}>
              PAID
            </Text>
          </G>
        ))}
      </G>
      <WarningLens x={150} y={133} />
    </Svg>
  );
}
