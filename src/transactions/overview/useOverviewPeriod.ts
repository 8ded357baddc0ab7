import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { getPeriod } from '#/transactions/listModel/period';
import type { PeriodPreset } from './PaymentsOverviewDateRange';

/** The period that an overview covers: today, until another one is picked. */
export function useOverviewPeriod() {
  const { t } = useTranslation();
  return useState<PeriodPreset>(() => ({
    label: t('transaction.today'),
    value: getPeriod(new Date()),
  }));
}
