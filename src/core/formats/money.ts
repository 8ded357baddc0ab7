import { getCurrencyInfoByCode } from '#/core/country/currencies';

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

/** Signs stand close to the digits, letters don't. */
const ENDS_IN_SIGN = /[$£¥֏৳฿៛\u20a0-\u20cf]$/;

/** What stands before an amount. */
export function getCurrencySign(currency: string) {
  const symbol = getCurrencyInfoByCode(currency)?.symbol ?? currency;
  return ENDS_IN_SIGN.test(symbol) ? symbol : `${symbol}\u00a0`;
}

/** Some texts of the catalogue name the rupee, whatever currency they are about. */
export function replaceRupee(text: string, currency: string) {
  return currency === 'INR' ? text : text.replace(/₹|Rs\. |INR /, getCurrencySign(currency));
}

/**
 * The places of a number's separators; India counts in hundreds above the thousand. The
 * system's own formats take so long to make that a start would wait for them.
 */
const INDIAN_SEPARATORS = /\B(?=(?:\d{2})*\d{3}$)/g;
const SEPARATORS = /\B(?=(?:\d{3})+$)/g;

function groupDigits(digits: string, currency: string) {
  return digits.replace(currency === 'INR' ? INDIAN_SEPARATORS : SEPARATORS, ',');
}

/** How many payments or refunds an amount is made of; "-" while nobody knows. */
export function writeCount(count: number | undefined, currency: string) {
  return count === undefined ? '-' : groupDigits(String(count), currency);
}

/** An amount as people read it: up to its whole units, and the decimals, which are drawn lighter. */
export function splitAmount(amount: number, currency: string, decimalPlaces: 0 | 2) {
  const [digits = '', decimals] = Math.abs(amount).toFixed(decimalPlaces).split('.');
  const sign = `${amount < 0 ? '-' : ''}${getCurrencySign(currency)}`;
  return { whole: `${sign}${groupDigits(digits, currency)}`, decimals };
}

/** An amount within a sentence: "₹499.00". */
export function writeMoney({ value, currency }: { value: number; currency: { code: string } }) {
  const { whole, decimals } = splitAmount(toAmount(value), currency.code, 2);
  return `${whole}.${decimals}`;
}
