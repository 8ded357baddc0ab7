/*
 * Draws two solid arrows, the upper pointing left and the lower right, and offers them with either
 * `fill` or a theme `color`.
 */
import Svg, { Path } from 'react-native-svg';
import { type Drawing, drawIcon, drawOldIcon } from './drawIcon';

/**
 * The lower arrow mirrors the upper one ten units further down, so change both paths together.
 */
const FilledDrawing: Drawing = ({ size, color, testID }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill={color} testID={testID}>
    <Path d="M8 2.6v2.9h12a1.5 1.5 0 0 1 0 3H8v2.9a.9.9 0 0 1-1.5.6L1.7 7.6a.9.9 0 0 1 0-1.2L6.5 2a.9.9 0 0 1 1.5.6Z" />
    <Path d="M16 12.6v2.9H4a1.5 1.5 0 0 0 0 3h12v2.9a.9.9 0 0 0 1.5.6l4.8-4.4a.9.9 0 0 0 0-1.2L17.5 12a.9.9 0 0 0-1.5.6Z" />
  </Svg>
);

export const TransactionsFilled = drawOldIcon(FilledDrawing);
export const TransactionsFilledIcon = drawIcon(FilledDrawing);
