/*
 * Draws the round signs that other pictures lay over their content, centred on the given point.
 */
import { Circle, G, Path } from 'react-native-svg';
import { BAD, GOOD } from './colors';

/**
 * The shapes are made for a radius of 16 and scaled as a whole: a radius of 12 scales by 0.75,
 * strokes included.
 */
type SignProps = { x: number; y: number; radius: number };

/** Says that what the picture shows went well. */
export function Tick({ x, y, radius }: SignProps) {
  return (
    <G transform={`translate(${x} ${y}) scale(${radius / 16})`}>
      <Circle r={16} fill={GOOD} />
      <Path
        d="M-6.7.5l4.8 4.8L6.9-4.3"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={3.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
}

/** Says that it went wrong. */
export function Alert({ x, y, radius }: SignProps) {
  // The second stroke is only 0.1 long; its round caps make it the exclamation mark's dot.
  return (
    <G transform={`translate(${x} ${y}) scale(${radius / 16})`}>
      <Circle r={16} fill={BAD} />
      <Path d="M0-7.7v8M0 7v.1" stroke="#FFFFFF" strokeWidth={3.5} strokeLinecap="round" />
    </G>
  );
}
