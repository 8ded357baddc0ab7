import { toLowestAmountDenomination } from './money';

const PLAIN_AMOUNT = /^\d*\.?\d{0,2}$/;

/** What an amount field holds after an edit: one that isn't digits with up to two decimals is undone. */
export function typePlainAmount(current: string, typed: string) {
  return PLAIN_AMOUNT.test(typed) ? typed : current;
}

/** In the currency's lowest unit; nothing while no digit has been typed. */
export function readTypedAmount(text: string) {
  return /\d/.test(text) ? toLowestAmountDenomination(Number(text)) : undefined;
}
