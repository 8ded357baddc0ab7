/*
 * Draws a dark page with lines of text on the leaf and the shared plane setting off from it.
 */
import { Path, Rect } from 'react-native-svg';
import { INK, MIST, PALE } from './colors';
import { Leaf } from './Leaf';
import { PaperPlane } from './PaperPlane';

/** A written page on its way to the company. */
export default function FeedbackDrawing() {
  // The page ends at x 116 and the plane starts near 100, so the plane has to be painted last to
  // pass in front. The pale flap shares the cut corner's points (96, 16) and (116, 36).
  return (
    <>
      <Leaf x={12} y={4} width={176} height={124} fill={MIST} />
      <Path d="M48 22a6 6 0 0 1 6-6h42l20 20v74a6 6 0 0 1-6 6H54a6 6 0 0 1-6-6Z" fill={INK} />
      <Path d="M96 16l20 20h-14a6 6 0 0 1-6-6Z" fill={PALE} />
      <Rect x={60} y={32} width={24} height={6} rx={3} fill="#FFFFFF" />
      <Rect x={60} y={50} width={44} height={4} rx={2} fill={PALE} />
      <Rect x={60} y={62} width={44} height={4} rx={2} fill={PALE} />
      <Rect x={60} y={74} width={36} height={4} rx={2} fill={PALE} />
      <Rect x={60} y={86} width={26} height={4} rx={2} fill={PALE} />
      <PaperPlane x={98} y={44} scale={0.8} />
    </>
  );
}
