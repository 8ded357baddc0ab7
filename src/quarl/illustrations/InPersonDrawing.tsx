/*
 * Draws a counter sign with a square code and, tilted beside it, a phone whose screen shows a
 * scanning frame. The code's path is built once when the module loads, from rows of ones and
 * zeros.
 */
import { G, Path, Rect } from 'react-native-svg';
import { AZURE, INK, MIST, PALE, TINT } from './colors';
import { Leaf } from './Leaf';

/**
 * Seven rows of seven cells, where "1" is a dark cell.
 */
const CODE = ['1110111', '1010101', '1110111', '0001000', '1110101', '1010011', '1110110'];
/**
 * Size of a cell in the picture: 7 cells make 50.4, which sits centred on the sign's width of 76.
 */
const CELL = 7.2;

/**
 * One path in cell units, scaled when drawn. The first cell gives "M0 0h1.03v1.03h-1.03Z"; the
 * extra 0.03 makes neighbours overlap, so no hairlines show between them.
 */
const cells = CODE.flatMap((row, y) =>
  [...row].map((cell, x) => (cell === '1' ? `M${x} ${y}h1.03v1.03h-1.03Z` : '')),
).join('');

/** A customer's phone before the code on the counter. */
export default function InPersonDrawing() {
  return (
    <>
      <Rect width={326} height={130} fill={TINT} />
      <Leaf x={70} y={2} width={196} height={130} fill={MIST} isMirrored />
      <Rect y={112} width={326} height={18} fill={PALE} />
      <Rect x={82} y={22} width={76} height={90} rx={8} fill="#FFFFFF" />
      <Path d="M90 22h60a8 8 0 0 1 8 8v8H82v-8a8 8 0 0 1 8-8Z" fill={AZURE} />
      <Path d={cells} transform={`translate(95 49) scale(${CELL})`} fill={INK} />
      <Rect x={70} y={106} width={100} height={8} rx={4} fill={INK} />
      <G transform="rotate(-8 226 70)">
        <Rect x={196} y={22} width={58} height={104} rx={11} fill={INK} />
        <Rect x={200} y={26} width={50} height={96} rx={8} fill="#FFFFFF" />
        <Rect x={208} y={46} width={34} height={34} rx={4} fill={TINT} />
        <Path
          d="M208 54v-8h8M234 46h8v8M242 72v8h-8M216 80h-8v-8"
          fill="none"
          stroke={AZURE}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Rect x={208} y={92} width={34} height={12} rx={6} fill={AZURE} />
      </G>
    </>
  );
}
