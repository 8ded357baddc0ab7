import { Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

interface NewPaymentLinkButtonProps {
  onPress: () => void;
  testID?: string;
}

/** Floats over a list; whoever shows it puts it in its place. */
export function NewPaymentLinkButton({ onPress, testID }: NewPaymentLinkButtonProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const ring = useFocusRing();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress()}
      style={({ pressed }) => [
        styles.button,
        {
          backgroundColor: getColor(theme, pressed ? 'primary.600' : 'primary.800'),
          boxShadow: `0 4px 8px ${getColor(theme, 'primary.940')}`,
        },
        ring,
      ]}
      testID={testID}
    >
      <Text weight="bold" color="light.900" align="center">
        {t('home.newPaymentLink')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 24, borderRadius: 2 },
});
