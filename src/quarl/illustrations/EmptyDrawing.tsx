import { G, Path } from 'react-native-svg';
import { AZURE, MIST, PALE } from './colors';
import { Leaf } from './Leaf';

/** A paper plane. */
export default function EmptyDrawing() {
  return (
    <>
      <Leaf x={8} y={6} width={144} height={106} fill={MIST} />
      <G transform="translate(34 14)">
        <Path d="M94 4L2 43l25 10Z" fill={AZURE} />
        <Path d="M94 4L27 53l36 19Z" fill="#62AAFF" />
        <Path d="M27 53v29l14-21Z" fill="#0B5FCD" />
        <Path d="M27 53L94 4L41 61Z" fill={PALE} />
      </G>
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
