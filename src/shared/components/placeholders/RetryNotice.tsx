/*
 * Stacks a message over a small retry button and leaves the retrying to the caller. The alert role
 * lets a screen reader announce the message without the user having to move to it.
 */
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

/** What a card shows in the place of content that didn't come. */
export function RetryNotice({ message, onRetry }: { message: string; onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View alignItems="center" gap={2}>
      <Text size="small" color="shade.960" align="center" accessibilityRole="alert">
        {message}
      </Text>
      <Button variant="secondary" size="small" onClick={onRetry}>
        {t('error.retryButtonText')}
      </Button>
    </View>
  );
}
