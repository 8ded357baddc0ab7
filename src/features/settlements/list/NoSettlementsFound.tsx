/*
 * Builds two views on the same EmptyState and illustration: an introduction whose button calls the
 * parent's `onViewSettlement`, and a plain title for an empty list. Both report themselves to
 * analytics under one and the same name when they appear.
 */
import { useEffect } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { ChevronRightIcon } from '#/quarl/icons/ChevronRight';
import { LinkButton } from '#/quarl/LinkButton';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { SettlementsIllustration } from './SettlementsIllustration';
import { trackExperiment } from './trackSettlements';

/**
 * The empty dependency list sends the report on mount and not on later renders. React takes what
 * the arrow returns as the effect's cleanup, so `trackExperiment` must return nothing or a
 * function.
 */
function useDisplayReport() {
  useEffect(() => trackExperiment('V2', 'No settlements found screen', 'Displayed'), []);
}

/** Says what settlements are, until the merchant goes on to them. */
export function SettlementsIntro({ onViewSettlement }: { onViewSettlement: () => void }) {
  const { t } = useTranslation();
  useDisplayReport();
  return (
    <Box flex={1} justifyContent="center">
      <EmptyState
        picture={<SettlementsIllustration />}
        title={t('settlements.noSettlementsFoundWithoutList')}
        description={t('settlements.noSettlementsFoundInfoWithoutList')}
      >
        <LinkButton icon={ChevronRightIcon} onClick={onViewSettlement}>
          {t('settlements.viewSettlements')}
        </LinkButton>
      </EmptyState>
    </Box>
  );
}

/** What the list shows to a merchant who hasn't had a settlement yet. */
export function NoSettlementsFound() {
  const { t } = useTranslation();
  useDisplayReport();
  return (
    <EmptyState
      picture={<SettlementsIllustration />}
      title={t('settlements.noSettlementsFoundInfo')}
    />
  );
}
