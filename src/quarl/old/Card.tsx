import { StyleSheet } from 'react-native';
import { useQuarlTheme } from '../QuarlProvider';
import { CORNER } from '../themes';
import { View, type ViewProps } from './View';

type CardProps = ViewProps & {
  /** Draws a line around a card that would not stand out from what lies beneath it. */
  isOnPaper?: boolean;
};

/** A flat surface that takes a view's props. */
export function Card({ isOnPaper, style, ...props }: CardProps) {
  const { shade } = useQuarlTheme().quarlOld.colors;
  return (
    <View
      padding={2}
      backgroundColor="background.300"
      {...props}
      style={[styles.card, isOnPaper && { borderWidth: 1, borderColor: shade[920] }, style]}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: CORNER },
});
