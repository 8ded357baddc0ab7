import { Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { testId } from '#/shared/theme/testIds';

/** Tells once what the search finds. */
export function SearchTooltip({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation();
  const ring = useFocusRing();
  return (
    <View padding={1} gap={0.5} testID={testId('search-tooltip')}>
      <Text size="small" weight="bold" color="white.900">
        {t('search.searchTooltipTitle')}
      </Text>
      <Text size="small" color="tone.950">
        {t('search.searchTooltipDescription')}
      </Text>
      <Pressable
        accessibilityRole="button"
        hitSlop={4}
        onPress={onDismiss}
        testID={testId('close-search-tooltip-button')}
        style={({ pressed }) => [styles.button, pressed && styles.pressed, ring]}
      >
        <Text size="small" weight="bold" color="primary.600">
          {t('search.searchTooltipGotIt')}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 36, marginBottom: -8 },
  pressed: { opacity: 0.8 },
});
