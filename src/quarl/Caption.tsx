import { StyleSheet } from 'react-native';
import { Text, type TextProps } from './Text';

/** Heads a card, a sheet or a list in small capitals. */
export function Caption({ type = 'subdued', ...props }: Pick<TextProps, 'children' | 'type'>) {
  return (
    <Text
      {...props}
      size="xsmall"
      weight="bold"
      type={type}
      accessibilityRole="header"
      style={styles.capitals}
    />
  );
}

const styles = StyleSheet.create({ capitals: { letterSpacing: 0.4, textTransform: 'uppercase' } });
