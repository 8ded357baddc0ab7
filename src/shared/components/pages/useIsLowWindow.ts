import { useWindowDimensions } from 'react-native';

const ROOMY_HEIGHT = 700;

/** Whether what stands above a screen's content, or floats over it, has to save room: on small phones. */
export function useIsLowWindow() {
  return useWindowDimensions().height < ROOMY_HEIGHT;
}
