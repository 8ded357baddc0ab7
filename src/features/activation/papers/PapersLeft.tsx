import { constructTranslatedSentence } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

/** Tells how far it is to the review, before anybody presses in vain. */
export function PapersLeft({ count }: { count: number }) {
  const { t } = useTranslation();
  if (count === 0) return null;
  return (
    <View padding={[0, 0, 1]}>
      <Text size="small" color="shade.960" align="right">
        {count === 1
          ? t('activation.documentLeft')
          : constructTranslatedSentence(t('activation.documentsLeft'), [count])}
      </Text>
    </View>
  );
}
