/*
 * Fills the shared `EmptyState` with a picture and two translated texts; `SearchResults` shows it
 * by default for a failure as well.
 */
import { useTranslation } from '#/i18n/i18n';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { SearchEmptyIllustration } from './SearchEmptyIllustration';

/** What a search shows when nothing matched. */
export function SearchEmpty() {
  const { t } = useTranslation();
  return (
    <EmptyState
      picture={<SearchEmptyIllustration />}
      title={t('listViewSearch.noResultsFoundHeading')}
      description={t('listViewSearch.noResultsFoundDescription')}
    />
  );
}
