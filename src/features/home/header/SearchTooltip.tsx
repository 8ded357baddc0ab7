import { Pressable } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Text } from '#/quarl/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { testId } from '#/shared/theme/testIds';

/** Tells once what the search finds. */
export function SearchTooltip({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation();
  const ring = useFocusRing();
  return (
    <Box padding="spacing.3" testID={testId('search-tooltip')}>
      <Text size="small" weight="bold" type="subdued" contrast="high">
        {t('search.searchTooltipTitle')}
      </Text>
      <Text size="small" type="subdued" contrast="high">
        {t('search.searchTooltipDescription')}
      </Text>
      <Pressable
        accessibilityRole="button"
        hitSlop={12}
        onPress={onDismiss}
        testID={testId('close-search-tooltip-button')}
        style={({ pressed }) => [
          { alignSelf: 'flex-start', marginTop: 16, opacity: pressed ? 0.8 : 1 },
          ring,
        ]}
      >
        <Text size="small" weight="bold" type="subdued" contrast="high">
          {t('search.searchTooltipGotIt')}
        </Text>
      </Pressable>
    </Box>
  );
}
