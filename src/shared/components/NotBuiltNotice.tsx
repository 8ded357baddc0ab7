/*
 * Shows a clock and two lines of text in the middle of the space it is given. The texts are
 * written here in English and don't go through the catalogue.
 */
import { StyleSheet } from 'react-native';
import { Clock } from '#/quarl/icons/Clock';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

/** Holds the place of a page that is still to come. */
export function NotBuiltNotice() {
  return (
    <View flex={1} justifyContent="center" alignItems="center" padding={4} gap={1}>
      <View padding={2.5} margin={[0, 0, 1]} backgroundColor="primary.200" style={styles.circle}>
        <Clock size="xlarge" fill="primary.800" />
      </View>
      <Text size="xlarge" weight="bold" align="center" accessibilityRole="header">
        This page isn’t ready yet
      </Text>
      <Text color="shade.970" align="center">
        We’re still building this part of the app.
      </Text>
    </View>
  );
}

/**
 * Has to be at least half the side of the padded icon; with a larger icon or padding it must grow,
 * too.
 */
const styles = StyleSheet.create({ circle: { borderRadius: 36 } });
