/*
 * Draws a solid five-pointed star, coloured through `fill`; having no stroke, it takes no
 * `strokeWidth`.
 */
import Svg, { Path } from 'react-native-svg';
import { type Drawing, drawOldIcon } from './drawIcon';

const FilledDrawing: Drawing = ({ size, color, testID }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill={color} testID={testID}>
    <Path d="m12 1.8 3.15 6.4 7.05 1.02-5.1 4.97 1.2 7.02L12 17.9l-6.3 3.31 1.2-7.02-5.1-4.97 7.05-1.02Z" />
  </Svg>
);

export const StarFilled = drawOldIcon(FilledDrawing);
