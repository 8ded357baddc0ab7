import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { PeriodPreset } from './PaymentsOverviewDateRange';
import { getPeriodUntilToday } from './periodPresets';

/** The period that an overview covers: today, until another one is picked. */
export function useOverviewPeriod() {
  const { t } = useTranslation();
  return useState<PeriodPreset>(() => ({
    label: t('transaction.today'),
    value: getPeriodUntilToday(0),
  }));
}
