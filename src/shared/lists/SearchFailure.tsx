import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useTranslation } from '#/i18n/i18n';
import { Error as ErrorView } from '#/shared/components/placeholders/Error';
import type { SearchRequest } from '#/shared/components/search/searchFilters';

interface SearchFailureProps {
  search: SearchRequest;
  error?: Error;
  /** Says that the list couldn't be loaded. */
  description: string;
  onRetry: () => void;
}

/** A server that can't look through notes refuses each time, but any other search may help. */
export function SearchFailure({ search, error, description, onRetry }: SearchFailureProps) {
  const { t } = useTranslation();
  const isRefused = search.filter === 'notes' && CombinedGraphQLErrors.is(error);
  return (
    <ErrorView
      description={isRefused ? t('listViewSearch.notesNotSearched') : description}
      onRetry={onRetry}
    />
  );
}
