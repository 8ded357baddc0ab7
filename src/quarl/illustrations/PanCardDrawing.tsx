/*
 * Draws a white card with a dark header, a portrait and lines of text, and puts a green tick on
 * its lower right corner. The business card's picture embeds all of this, so a change here shows
 * there too.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { AZURE, INK, MIST, PALE } from './colors';
import { Leaf } from './Leaf';
import { Tick } from './Sign';

/** A person's tax card, which the tax office knows. */
export default function PanCardDrawing() {
  return (
    <>
      <Leaf x={45} y={4} width={190} height={134} fill={MIST} />
      <Rect x={82} y={32} width={116} height={76} rx={8} fill="#FFFFFF" />
      <Path d="M90 32h100a8 8 0 0 1 8 8v8H82v-8a8 8 0 0 1 8-8Z" fill={INK} />
      <Circle cx={106} cy={66} r={8} fill={AZURE} />
      <Path d="M92 96C92 84 98 78 106 78S120 84 120 96Z" fill={AZURE} />
      <Rect x={130} y={60} width={56} height={6} rx={3} fill={INK} />
      <Rect x={130} y={74} width={44} height={4} rx={2} fill={PALE} />
      <Rect x={130} y={84} width={32} height={4} rx={2} fill={PALE} />
      <Tick x={196} y={106} radius={16} />
    </>
  );
}
