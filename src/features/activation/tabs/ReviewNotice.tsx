/*
 * Shows a spinner beside a translated message; the polite live region lets a screen reader
 * announce it without interrupting, and whoever renders it decides when it appears and goes.
 */
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { testId } from '#/shared/theme/testIds';

/** Shows while it is being asked how the merchant's review stands. */
export function ReviewNotice() {
  const { t } = useTranslation();
  return (
    <View
      flexDirection="row"
      alignItems="center"
      gap={1}
      padding={[0, 0, 1.5]}
      aria-live="polite"
      testID={testId('refetch-loader')}
    >
      <Spinner size="small" />
      <View flex={1}>
        <Text size="small">{t('documentUpload.refetchActivatedStatusLoaderMessage')}</Text>
      </View>
    </View>
  );
}
