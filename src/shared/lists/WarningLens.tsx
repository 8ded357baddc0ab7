import { Circle, Ellipse, G, Path } from 'react-native-svg';

/** A magnifying glass with a warning in its lens, whose centre is at `x` and `y`. */
export function WarningLens({ x, y }: { x: number; y: number }) {
  return (
    <G transform={`translate(${x} ${y})`}>
      <Ellipse cx={6} cy={53} rx={34} ry={4} fill="#162F56" opacity={0.08} />
      <Path d="m20 21 18 20" stroke="#2B8CFF" strokeWidth={8} strokeLinecap="round" />
      <Circle r={29} fill="#FFFFFF" stroke="#2B8CFF" strokeWidth={3} />
      <Path
        d="M0-15.5 16 12h-32Z"
        fill="#BCD9FF"
        stroke="#BCD9FF"
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Path d="M0-6v8M0 7v.2" stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" />
    </G>
  );
}
