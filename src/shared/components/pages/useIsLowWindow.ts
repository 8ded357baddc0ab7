import { useWindowDimensions } from 'react-native';

const ROOMY_HEIGHT = 700;

/**
 * Whether what stands above a screen's content, or floats over it, has to save room: on small
 * phones, and with large text.
 */
export function useIsLowWindow() {
  const { height, fontScale } = useWindowDimensions();
  return height / fontScale < ROOMY_HEIGHT;
}
