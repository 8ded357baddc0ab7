/*
 * Draws two shops of the same shape in different colours on one ground, joined by a dotted arc,
 * with a tick halfway between them.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { ACTION, AZURE, INK, MIST, PALE, TINT } from './colors';
import { Leaf } from './Leaf';
import { Tick } from './Sign';

/**
 * Seven stripes of 14 make up the awning's width of 98. An odd number gives both ends the shop's
 * colour.
 */
const STRIPES = [0, 1, 2, 3, 4, 5, 6];

/**
 * Draws in its own coordinates, moved down by 36, so the wall ends at 36 + 14 + 62 = 112, just
 * where the ground begins.
 */
function Shop({ x, color }: { x: number; color: string }) {
  return (
    <G transform={`translate(${x} 36)`}>
      <Rect x={7} y={14} width={84} height={62} rx={4} fill="#FFFFFF" />
      <Rect x={16} y={38} width={34} height={24} rx={4} fill={TINT} />
      <Rect x={60} y={38} width={20} height={38} rx={4} fill={INK} />
      {STRIPES.map((stripe) => (
        <Path
          key={stripe}
          d="M0 0h14v18a7 7 0 0 1-14 0Z"
          transform={`translate(${stripe * 14} 0)`}
          fill={stripe % 2 ? '#FFFFFF' : color}
        />
      ))}
      <Rect width={98} height={8} rx={4} fill={color} />
    </G>
  );
}

/** One shop brings another along, and both gain by it. */
export default function ReferralDrawing() {
  // The shops cover 34 to 132 and 194 to 292, so 163 is the middle of both the gap and the banner.
  return (
    <>
      <Rect width={326} height={130} fill={TINT} />
      <Leaf x={66} y={2} width={194} height={132} fill={MIST} />
      <Rect y={112} width={326} height={18} fill={PALE} />
      <Shop x={34} color={ACTION} />
      <Shop x={194} color={AZURE} />
      <Path
        d="M112 26c26-18 76-18 102 0"
        fill="none"
        stroke={AZURE}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeDasharray="1 7"
      />
      <Circle cx={163} cy={66} r={20} fill="#FFFFFF" />
      <Tick x={163} y={66} radius={16} />
    </>
  );
}
