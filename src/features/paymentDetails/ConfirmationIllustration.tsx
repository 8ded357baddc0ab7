/*
 * Draws the picture of a confirmation dialog from fixed shapes, with a round badge whose colour
 * and sign depend on the stage. The drawing is hidden from screen readers, so the stage has to be
 * told in words beside it.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/**
 * The paths use the coordinates of the viewBox and sit around 86,83, the centre of the badge;
 * moving the badge means moving them too.
 */
const MARKS = {
  REQUEST: { color: '#0E68DE', path: 'M86 76v9M86 90.5v.2' },
  DONE: { color: '#0A7A4E', path: 'm79 83 5 5 9-10' },
  NOT_DONE: { color: '#CC2E38', path: 'm81 78 10 10M91 78 81 88' },
  UNKNOWN: { color: '#9C5804', path: 'M86 76v8l5 3' },
};

/** A banknote, and on it a mark for what is asked or how it went. */
export function ConfirmationIllustration({ stage }: { stage: keyof typeof MARKS }) {
  const { color, path } = MARKS[stage];
  return (
    <Svg width={120} height={110} viewBox="0 0 120 110" fill="none" aria-hidden>
      <Circle cx={58} cy={54} r={50} fill="#E9F3FF" />
      <Rect x={20} y={30} width={72} height={42} rx={5} fill="#93C3FF" />
      <Rect x={14} y={38} width={72} height={42} rx={5} fill="#2B8CFF" />
      <Circle cx={50} cy={59} r={11} fill="#FFFFFF" fillOpacity={0.9} />
      <Path d="M22 46h8M70 72h8" stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" />
      <Circle cx={86} cy={83} r={17} fill="#FFFFFF" />
      <Circle cx={86} cy={83} r={14} fill={color} />
      <Path
        d={path}
        stroke="#FFFFFF"
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
