/*
 * Builds a shop front from back to front: backdrop leaf, white wall, striped awning with its bar,
 * then the shutter and the red sign. The order matters, as later shapes cover earlier ones.
 */
import { Path, Rect } from 'react-native-svg';
import { AZURE, INK, MIST, PALE } from './colors';
import { Leaf } from './Leaf';
import { Alert } from './Sign';

/** A shop whose shutter stays down. */
export default function ClosedShopDrawing() {
  // The shutter's slats start 11 apart and are 6 high, which leaves gaps of 5; each y also serves
  // as the key.
  return (
    <>
      <Leaf x={45} y={4} width={190} height={134} fill={MIST} />
      <Path d="M88 56h104v60a6 6 0 0 1-6 6H94a6 6 0 0 1-6-6Z" fill="#FFFFFF" />
      <Path d="M86 22h108l10 30H76Z" fill={INK} />
      <Path d="M107 22h22l-3 30H97ZM151 22h22l10 30h-29Z" fill={AZURE} />
      <Rect x={76} y={50} width={128} height={8} rx={4} fill={INK} />
      {[68, 79, 90, 101].map((y) => (
        <Rect key={y} x={100} y={y} width={80} height={6} rx={2} fill={PALE} />
      ))}
      <Rect x={130} y={112} width={20} height={4} rx={2} fill={AZURE} />
      <Alert x={196} y={112} radius={16} />
    </>
  );
}
