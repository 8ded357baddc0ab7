/** Amounts travel in the currency's lowest unit (paise, sen); screens show its main unit. */
const LOWEST_UNITS_PER_MAIN_UNIT = 100;

export function toAmount(lowestUnits: number) {
  return lowestUnits / LOWEST_UNITS_PER_MAIN_UNIT;
}

/** Whole lowest units, though 19.99 × 100 is 1998.9999999999998. */
export function toLowestAmountDenomination(amount: number) {
  return Math.round(amount * LOWEST_UNITS_PER_MAIN_UNIT);
}

export function formatNumberToAmount({
  amount = 0,
  locale = 'en-IN',
  currency = 'INR',
}: {
  amount?: number;
  locale?: string;
  currency?: string;
} = {}) {
  if (typeof Intl === 'undefined') return String(amount);
  return new Intl.NumberFormat(locale, {
    style: 'currency',
    currency,
    minimumFractionDigits: 0,
    maximumFractionDigits: 2,
  }).format(amount);
}
