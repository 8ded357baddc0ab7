import type { ReactNode } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Text } from '#/quarl/Text';
import { useIsLowWindow } from '#/shared/components/pages/useIsLowWindow';
import { ListItemHeader } from './ListItemHeader';

/** The list's heading and the names of its columns, around its filters or their outline. */
export function SettlementsHeaderFrame({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const isLow = useIsLowWindow();
  return (
    <Box backgroundColor="surface.background.level2.lowContrast">
      <Box
        minHeight="32px"
        justifyContent="center"
        padding={['spacing.0', 'spacing.7']}
        backgroundColor="surface.background.level1.lowContrast"
      >
        <Text size="xsmall" weight="bold" type="subtle" accessibilityRole="header">
          {t('settlementCycle.allSettlementsHeading')}
        </Text>
      </Box>
      <Box
        flexDirection="row"
        alignItems="center"
        gap="spacing.3"
        minHeight={isLow ? '52px' : '64px'}
        padding={[isLow ? 'spacing.2' : 'spacing.3', 'spacing.7']}
      >
        {children}
      </Box>
      <ListItemHeader
        leftLabel={t('settlements.date')}
        rightLabel={t('settlements.netSettlement')}
      />
    </Box>
  );
}
