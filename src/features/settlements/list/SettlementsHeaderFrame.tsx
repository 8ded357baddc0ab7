/*
 * Stacks three parts: a band with the heading, the filter row with whatever is passed as children,
 * and the column names. The first and the last don't depend on the children, so they look the same
 * whatever stands between them.
 */
import type { ReactNode } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Caption } from '#/quarl/Caption';
import { FilterRow } from '#/shared/lists/FilterRow';
import { useTheme } from '#/shared/theme/theme';
import { ListItemHeader } from './ListItemHeader';

/** The list's heading and the names of its columns, around its filters or their outline. */
export function SettlementsHeaderFrame({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  // The same background entry that ListItemHeader uses, so that the two bands match.
  const { 600: ground } = useTheme().quarlOld.colors.background;
  return (
    <Box backgroundColor="surface.background.level2.lowContrast">
      <Box
        minHeight="32px"
        justifyContent="center"
        padding={['spacing.0', 'spacing.7']}
        style={{ backgroundColor: ground }}
      >
        <Caption type="subtle">{t('settlementCycle.allSettlementsHeading')}</Caption>
      </Box>
      <FilterRow>{children}</FilterRow>
      <ListItemHeader
        leftLabel={t('settlements.date')}
        rightLabel={t('settlements.netSettlement')}
      />
    </Box>
  );
}
