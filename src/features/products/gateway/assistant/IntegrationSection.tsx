/*
 * Draws a bordered card that acts as one link: title, icon and description sit inside a single
 * Pressable, and a press calls the caller's onPress. The card itself knows no address.
 */
import { Pressable, StyleSheet } from 'react-native';
import { ExternalLink } from '#/quarl/icons/ExternalLink';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { CORNER } from '#/quarl/themes';
import { useFocusRing } from '#/quarl/useFocusRing';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

interface IntegrationSectionProps {
  title: string;
  description: string;
  onPress: () => void;
  /**
   * Has to differ from card to card, since the title inside carries the same fixed id on each of
   * them.
   */
  testID: string;
}

/** A way to integrate the payment gateway; a press opens what the company has written about it. */
export function IntegrationSection(props: IntegrationSectionProps) {
  const { title, description, onPress, testID } = props;
  const theme = useTheme();
  const ring = useFocusRing();
  // Later styles win, so the pressed background goes over the base card, and the focus ring comes
  // last to prevail where it sets the same property. onPress is wrapped so that the press event
  // isn't handed to the caller.
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => onPress()}
      testID={testID}
      style={({ pressed }) => [
        styles.card,
        { borderColor: getColor(theme, 'shade.920') },
        pressed && { backgroundColor: getColor(theme, 'shade.910') },
        ring,
      ]}
    >
      <View flexDirection="row" alignItems="center" gap={0.5}>
        <Text
          size="small"
          weight="bold"
          color="primary.800"
          testID={testId('payment-gateway-integration-card-link')}
        >
          {title}
        </Text>
        <ExternalLink size="small" fill="primary.800" />
      </View>
      <Text size="xsmall" color="shade.970">
        {description}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 12, borderWidth: 1, borderRadius: CORNER },
});
