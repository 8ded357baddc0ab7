/*
 * Draws a banner of 326 by 130 whose content keeps to the lower right corner, from x 258 and y 90
 * on.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { AZURE, MIST, PALE, TINT } from './colors';
import { Leaf } from './Leaf';

/** A shop's page looks in at the corner, where it leaves room for texts. */
export default function IntegrationBanner() {
  // The page and its bar run straight into the right and lower edges, with only the upper left
  // corner rounded, so that the page seems to continue outside the banner.
  return (
    <>
      <Rect width={326} height={130} fill={TINT} />
      <Leaf x={130} y={-6} width={196} height={136} fill={MIST} />
      <Path d="M258 130V98a8 8 0 0 1 8-8h60v40Z" fill="#FFFFFF" />
      <Path d="M258 102v-4a8 8 0 0 1 8-8h60v12Z" fill={AZURE} />
      <Circle cx={268} cy={96} r={2} fill="#FFFFFF" />
      <Circle cx={275} cy={96} r={2} fill="#FFFFFF" />
      <Rect x={266} y={109} width={21} height={21} rx={4} fill={PALE} />
      <Rect x={293} y={111} width={33} height={4} rx={2} fill={PALE} />
      <Rect x={293} y={120} width={20} height={4} rx={2} fill={MIST} />
    </>
  );
}
