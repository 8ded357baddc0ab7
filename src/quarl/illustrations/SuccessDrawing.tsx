/*
 * Draws a large white check mark straight onto a green leaf; here the leaf itself is the sign, so
 * the round tick isn't used.
 */
import { Path } from 'react-native-svg';
import { GOOD } from './colors';
import { Leaf } from './Leaf';

export default function SuccessDrawing() {
  return (
    <>
      <Leaf x={0} y={2} width={160} height={116} fill={GOOD} />
      <Path
        d="M56 60l20 20l32-38"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={9}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  );
}
