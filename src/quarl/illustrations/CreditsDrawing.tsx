/*
 * Sets the shared plane, slightly enlarged, on the leaf and adds two slanting streaks at its lower
 * left, which give the impression of speed.
 */
import { Path } from 'react-native-svg';
import { AZURE, MIST } from './colors';
import { Leaf } from './Leaf';
import { PaperPlane } from './PaperPlane';

/** A paper plane at full speed. */
export default function CreditsDrawing() {
  return (
    <>
      <Leaf x={12} y={4} width={165} height={126} fill={MIST} />
      <PaperPlane x={58} y={12} scale={1.05} />
      <Path
        d="M56 82L30 98M76 100L46 118"
        fill="none"
        stroke={AZURE}
        strokeWidth={5}
        strokeLinecap="round"
      />
    </>
  );
}
