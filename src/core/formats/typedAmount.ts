import { currencyList } from '#/core/country/currencies';
import { toLowestAmountDenomination } from './money';

const LONGEST_AMOUNT = 15;

/** Digits, which may be grouped as in India or elsewhere, and then decimals. */
const AMOUNT = /^(\d*|\d{1,3}(?:,\d{2,3})*,\d{3})(?:\.(\d*))?$/;

/** What people write before an amount; "Rs." goes before "Rs". */
const CURRENCY_SIGNS = currencyList
  .flatMap(({ data }) => data)
  .flatMap(({ symbol, code }) => [symbol, code])
  .concat('Rs.', 'Rs')
  .sort((one, other) => other.length - one.length);

/** Of "-₹ 1,499.00" this leaves "1,499.00". */
function dropSigns(text: string) {
  const unsigned = text.replace(/\s/g, '').replace(/^[-−+]/, '');
  const currencySign = CURRENCY_SIGNS.find((sign) => unsigned.startsWith(sign)) ?? '';
  return unsigned.slice(currencySign.length);
}

/**
 * What an amount field holds after an edit. Amounts may come as the app itself writes them; an edit
 * that is no amount leaves the field as it was.
 */
export function typeAmount(current: string, typed: string) {
  if (typed === '') return '';
  const [, whole, decimals] = AMOUNT.exec(dropSigns(typed)) ?? [];
  if (whole === undefined || (whole === '' && decimals === undefined)) return current;
  const wholeNumber = whole.replaceAll(',', '').replace(/^0+(?=\d)/, '') || '0';
  const amount = decimals === undefined ? wholeNumber : `${wholeNumber}.${decimals.slice(0, 2)}`;
  const isTooLong = amount.length > LONGEST_AMOUNT && amount.length > current.length;
  return isTooLong ? current : amount;
}

/** Writes an amount with two decimals; a text that is no amount stays as it is. */
export function completeAmount(text: string) {
  return /^\d+(\.\d*)?$/.test(text) ? Number(text).toFixed(2) : text;
}

/** In the currency's lowest unit; nothing while no digit has been typed. */
export function readTypedAmount(text: string) {
  return /\d/.test(text) ? toLowestAmountDenomination(Number(text)) : undefined;
}
