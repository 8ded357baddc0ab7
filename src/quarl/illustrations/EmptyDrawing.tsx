/*
 * Sets the shared plane on the leaf with a dotted trail behind it.
 */
import { Path } from 'react-native-svg';
import { AZURE, MIST } from './colors';
import { Leaf } from './Leaf';
import { PaperPlane } from './PaperPlane';

/** A paper plane that hasn't landed yet. */
export default function EmptyDrawing() {
  // The trail's dashes are just 1 long, so their round caps turn them into dots 2.5 wide.
  return (
    <>
      <Leaf x={8} y={6} width={144} height={106} fill={MIST} />
      <PaperPlane x={34} y={14} />
      <Path
        d="M14 100c10 8 20 6 26-2"
        fill="none"
        stroke={AZURE}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeDasharray="1 7"
      />
    </>
  );
}
