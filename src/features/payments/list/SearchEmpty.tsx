/*
 * Stacks an illustration, a bold heading and a smaller description, all centred. It takes no
 * props, so the texts are the same for whatever was searched, and the caller decides when a search
 * has come up empty.
 */
import { useTranslation } from 'react-i18next';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { SearchEmptyIllustration } from './SearchEmptyIllustration';

/** What a search shows when nothing matched. */
export function SearchEmpty() {
  const { t } = useTranslation();
  return (
    <View alignItems="center" margin={['10%', 3, 0]} gap={1}>
      <View margin={[0, 0, 2]}>
        <SearchEmptyIllustration />
      </View>
      <Text weight="bold" align="center">
        {t('listViewSearch.noResultsFoundHeading')}
      </Text>
      <Text size="small" color="shade.960" align="center">
        {t('listViewSearch.noResultsFoundDescription')}
      </Text>
    </View>
  );
}
