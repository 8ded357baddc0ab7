/*
 * Fills the results area when a typed term matches nothing, with an icon, a translated title and a
 * hint at what can be searched for.
 */
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { SearchIcon } from '#/quarl/icons/Search';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';

export function EmptyList() {
  const { t } = useTranslation();
  return (
    <Box margin={['56px', 'spacing.0', 'spacing.0']}>
      <EmptyState
        picture={<SearchIcon size={48} />}
        title={t('search.noResultFound')}
        description={t('search.youCanSearchForPayment')}
      />
    </Box>
  );
}
