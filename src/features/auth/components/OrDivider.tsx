/*
 * Sets a translated word between two thin lines.
 */
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

export function OrDivider() {
  const { t } = useTranslation();
  // Used on both sides; equal flex keeps the word in the middle.
  const line = <View flex={1} height="1px" backgroundColor="shade.930" />;
  return (
    <View flexDirection="row" alignItems="center" gap={2}>
      {line}
      <Text weight="bold">{t('login.or')}</Text>
      {line}
    </View>
  );
}
