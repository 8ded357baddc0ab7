/*
 * Draws four solid rounded squares and offers them with either `fill` or a theme `color`.
 */
import Svg, { Path } from 'react-native-svg';
import { type Drawing, drawIcon, drawOldIcon } from './drawIcon';

/**
 * The squares span 2 to 11 and 13 to 22 of the 24 units, so margin and gap are both 2. They are
 * filled, not stroked, so `strokeWidth` isn't taken.
 */
const FilledDrawing: Drawing = ({ size, color, testID }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill={color} testID={testID}>
    <Path d="M3.5 2h6A1.5 1.5 0 0 1 11 3.5v6A1.5 1.5 0 0 1 9.5 11h-6A1.5 1.5 0 0 1 2 9.5v-6A1.5 1.5 0 0 1 3.5 2Z" />
    <Path d="M14.5 2h6A1.5 1.5 0 0 1 22 3.5v6a1.5 1.5 0 0 1-1.5 1.5h-6A1.5 1.5 0 0 1 13 9.5v-6A1.5 1.5 0 0 1 14.5 2Z" />
    <Path d="M3.5 13h6a1.5 1.5 0 0 1 1.5 1.5v6A1.5 1.5 0 0 1 9.5 22h-6A1.5 1.5 0 0 1 2 20.5v-6A1.5 1.5 0 0 1 3.5 13Z" />
    <Path d="M14.5 13h6a1.5 1.5 0 0 1 1.5 1.5v6a1.5 1.5 0 0 1-1.5 1.5h-6a1.5 1.5 0 0 1-1.5-1.5v-6a1.5 1.5 0 0 1 1.5-1.5Z" />
  </Svg>
);

export const GridFilled = drawOldIcon(FilledDrawing);
export const GridFilledIcon = drawIcon(FilledDrawing);
