import { useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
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
