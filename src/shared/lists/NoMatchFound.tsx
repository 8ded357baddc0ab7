import { useTranslation } from '#/i18n/i18n';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { NoMatchIllustration } from './NoMatchIllustration';

/** What a list shows when its filters leave nothing. */
export function NoMatchFound() {
  const { t } = useTranslation();
  return (
    <EmptyState
      picture={<NoMatchIllustration />}
      title={t('filters.noMatchFound')}
      description={t('filters.noMatchDescription')}
    />
  );
}
