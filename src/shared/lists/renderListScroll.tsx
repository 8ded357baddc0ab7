import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * Lets a list keep the rows that it shows. Once another screen covers it, a browser reports it as
 * scrolled to the top, and it would come back with the rows from there.
 */
export function renderListScroll({ onScroll, ...props }: ScrollViewProps) {
  return (
    <ScrollView
      {...props}
      onScroll={(event) => {
        if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
      }}
    />
  );
}
