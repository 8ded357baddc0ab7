import { useState } from 'react';
import { periodPresets, pickPeriod } from './periodPresets';

/** The period that an overview covers: today, until another one is picked. */
export function useOverviewPeriod() {
  return useState(() => pickPeriod(periodPresets[0]));
}
