import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

/** Holds the place of a page that is still to come. */
export function NotBuiltNotice() {
  return (
    <View flex={1} justifyContent="center" alignItems="center" padding={4} gap={1}>
      <Text size="xlarge" weight="bold" align="center" accessibilityRole="header">
        This page isn’t ready yet
      </Text>
      <Text color="shade.970" align="center">
        We’re still building this part of the app.
      </Text>
    </View>
  );
}
