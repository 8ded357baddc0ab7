/*
 * Draws the receipt that the pictures for errors and refunds share.
 */
import { Path, Rect } from 'react-native-svg';
import { AZURE, MIST, PALE } from './colors';
import { Leaf } from './Leaf';

/**
 * Runs from right to left along the lower edge: 12 strokes of 5.33 cover 63.96 of the slip's 64,
 * and `Z` closes the rest. A wider slip needs longer strokes or more of them.
 */
const TEETH = 'l-5.33-5l-5.33 5'.repeat(6);

/** A receipt, torn off at its lower edge. */
export function Slip() {
  return (
    <>
      <Leaf x={8} y={6} width={144} height={106} fill={MIST} />
      <Path d={`M48 20a6 6 0 0 1 6-6h52a6 6 0 0 1 6 6v78${TEETH}Z`} fill={AZURE} />
      <Rect x={58} y={28} width={30} height={6} rx={3} fill="#FFFFFF" />
      <Rect x={58} y={42} width={44} height={4} rx={2} fill={PALE} />
      <Rect x={58} y={52} width={44} height={4} rx={2} fill={PALE} />
      <Rect x={58} y={62} width={26} height={4} rx={2} fill={PALE} />
    </>
  );
}
