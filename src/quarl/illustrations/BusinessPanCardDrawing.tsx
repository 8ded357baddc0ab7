/*
 * Reuses the personal card's picture whole, backdrop and tick included, moved 14 right and 6 down.
 * The blue tile with a building is painted after it, so it covers that card's upper left corner.
 */
import { G, Path, Rect } from 'react-native-svg';
import { AZURE, PALE } from './colors';
import PanCardDrawing from './PanCardDrawing';

/** The tax card of a business before that of its owner. */
export default function BusinessPanCardDrawing() {
  return (
    <>
      <G transform="translate(14 6)">
        <PanCardDrawing />
      </G>
      <Rect x={58} y={20} width={64} height={46} rx={6} fill={AZURE} />
      <Path d="M68 56V36l10-6 10 6v20Z" fill="#FFFFFF" />
      <Rect x={96} y={34} width={18} height={4} rx={2} fill="#FFFFFF" />
      <Rect x={96} y={44} width={18} height={4} rx={2} fill={PALE} />
    </>
  );
}
