import { StyleSheet } from 'react-native';
import { View, type ViewProps } from './View';

/** A raised surface; it takes a view's props. */
export function Card({ style, ...props }: ViewProps) {
  return (
    <View padding={2} backgroundColor="background.300" {...props} style={[styles.card, style]} />
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 8,
    boxShadow: '0 1px 2px rgba(22, 47, 86, 0.08), 0 4px 16px rgba(22, 47, 86, 0.06)',
  },
});
