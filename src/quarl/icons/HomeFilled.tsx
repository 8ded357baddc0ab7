/*
 * Draws a solid house and offers it with either `fill` or a theme `color`.
 */
import Svg, { Path } from 'react-native-svg';
import { type Drawing, drawIcon, drawOldIcon } from './drawIcon';

/**
 * The door is a second outline within the first; the even-odd rule leaves it open.
 */
const FilledDrawing: Drawing = ({ size, color, testID }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill={color} testID={testID}>
    <Path
      fillRule="evenodd"
      d="M13.3 2.5a2 2 0 0 0-2.6 0l-7 6A2 2 0 0 0 3 10v9a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-9a2 2 0 0 0-.7-1.5ZM10 13h4a1 1 0 0 1 1 1v7H9v-7a1 1 0 0 1 1-1Z"
    />
  </Svg>
);

export const HomeFilled = drawOldIcon(FilledDrawing);
export const HomeFilledIcon = drawIcon(FilledDrawing);
