/*
 * Draws a mailbox on a post, with a letter half out of its front and the flag raised.
 */
import { Path, Rect } from 'react-native-svg';
import { AZURE, INK, MIST, PALE } from './colors';
import { Leaf } from './Leaf';

/** A letter that has been posted: the flag is up. */
export default function MailboxDrawing() {
  // Painted from back to front: the body hides the post's top, the dark front covers the body's
  // left part, and the letter comes after both, so that it sticks out 30 beyond the box.
  return (
    <>
      <Leaf x={45} y={2} width={190} height={134} fill={MIST} />
      <Rect x={140} y={82} width={12} height={46} fill={INK} />
      <Rect x={88} y={126} width={116} height={4} rx={2} fill={INK} />
      <Path d="M104 86V58a22 22 0 0 1 22-22h56a22 22 0 0 1 22 22v28Z" fill={AZURE} />
      <Path d="M104 86V58a22 22 0 0 1 44 0v28Z" fill={INK} />
      <Rect x={74} y={52} width={58} height={28} rx={4} fill="#FFFFFF" />
      <Path
        d="M78 56l25 14 25-14"
        fill="none"
        stroke={PALE}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M176 62V16h20v14h-14v32Z" fill={INK} />
    </>
  );
}
