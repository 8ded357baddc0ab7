/*
 * Lists the popular destinations under a heading while nothing is searched for. The entries come
 * already filtered and in order; each becomes a QuickAction that counts its place from 1 and is
 * marked as popular for analytics.
 */
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Text } from '#/quarl/Text';
import { QuickAction } from './QuickAction';
import type { SearchConfigEntry } from './searchConfig';

/** What most people look for, as far as this user may open it. */
export function PopularSearches({
  popularSearches,
}: {
  popularSearches: readonly SearchConfigEntry[];
}) {
  const { t } = useTranslation();
  return (
    <>
      <Box padding={['spacing.5', 'spacing.7', 'spacing.3']}>
        <Text size="small" type="subdued" accessibilityRole="header">
          {t('search.popularSearches')}
        </Text>
      </Box>
      {popularSearches.map((action, position) => (
        <QuickAction key={action.id} action={action} index={position + 1} isPopularSearch />
      ))}
    </>
  );
}
