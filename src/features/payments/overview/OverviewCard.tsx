/*
 * Frames the figures given as `children` under a title and a button that names the current period
 * and opens the picker. The only state kept here is whether the picker is open. The period belongs
 * to the owner: a pick goes up through `onPeriodChange` and comes back as `period`, which renames
 * the button. The owner also has to supply figures that match it.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { ChevronDownIcon } from '#/quarl/icons/ChevronDown';
import { LinkButton } from '#/quarl/LinkButton';
import { Text } from '#/quarl/Text';
import { PaymentsOverviewDateRange } from './PaymentsOverviewDateRange';
import type { PickedPeriod } from './periodPresets';

interface OverviewCardProps {
  title: string;
  period: PickedPeriod;
  onPeriodChange: (period: PickedPeriod) => void;
  /** The figures of the period. */
  children: ReactNode;
  testID: string;
}

/** Stands above a list and sums it up for a period that the merchant picks. */
export function OverviewCard({
  title,
  period,
  onPeriodChange,
  children,
  testID,
}: OverviewCardProps) {
  const { t } = useTranslation();
  const [isChoosingPeriod, setIsChoosingPeriod] = useState(false);

  // A pick both closes the picker and reports the period, while closing without a pick goes
  // through `onClose` and leaves the period as it was.
  const handleDateChange = (picked: PickedPeriod) => {
    setIsChoosingPeriod(false);
    onPeriodChange(picked);
  };

  return (
    <Box padding={['spacing.4', 'spacing.7', 'spacing.5']} gap="spacing.3" testID={testID}>
      <Box flexDirection="row" alignItems="center" gap="spacing.4">
        <Text weight="bold" type="subdued">
          {title}
        </Text>
        <LinkButton icon={ChevronDownIcon} onClick={() => setIsChoosingPeriod(true)}>
          {t(period.labelKey)}
        </LinkButton>
      </Box>
      <Box
        borderWidth={1}
        borderColor="surface.border.subtle.lowContrast"
        borderRadius={8}
        backgroundColor="surface.background.level3.lowContrast"
      >
        {children}
      </Box>
      <PaymentsOverviewDateRange
        period={period}
        isVisible={isChoosingPeriod}
        onClose={() => setIsChoosingPeriod(false)}
        handleDateChange={handleDateChange}
      />
    </Box>
  );
}
