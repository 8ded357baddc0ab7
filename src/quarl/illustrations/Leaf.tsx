import { Path } from 'react-native-svg';

type LeafProps = {
  x: number;
  y: number;
  width: number;
  height: number;
  fill: string;
  isMirrored?: boolean;
};

/** Half of the K in the company's sign; every picture stands on it. */
export function Leaf({ x, y, width, height, fill, isMirrored = false }: LeafProps) {
  const left = isMirrored ? x + width : x;
  const scaleX = (isMirrored ? -width : width) / 30;
  return (
    <Path
      d="M0 22C0 8 11 0 30 0C30 15 20 22 0 22Z"
      transform={`translate(${left} ${y}) scale(${scaleX} ${height / 22})`}
      fill={fill}
    />
  );
}
