import type { CurrencyCode, MerchantRecord } from './records';

/** As requests bring it and answers have it, in the currency's lowest unit. */
export type Money = { value: number; currency: { code: CurrencyCode } };

export function toMoney(value: number, code: CurrencyCode): Money {
  return { value, currency: { code } };
}

/** The currency of the merchant's balance. */
export function getCurrency({ country }: Pick<MerchantRecord, 'country'>): CurrencyCode {
  return country === 'MY' ? 'MYR' : 'INR';
}

const rupees = new Intl.NumberFormat('en-IN', { style: 'currency', currency: 'INR' });

export const writeRupees = (paise: number) => rupees.format(paise / 100);
