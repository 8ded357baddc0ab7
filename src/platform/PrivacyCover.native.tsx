import { StyleSheet, View } from 'react-native';
import { TopLayer } from './TopLayer';

/** A modal window would fade in, and show for that time what is to be hidden. */
export function PrivacyCover({ color }: { color: string }) {
  return (
    <TopLayer>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />
    </TopLayer>
  );
}
