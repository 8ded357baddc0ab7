/*
 * Defines the supported countries and resolves a possibly missing code to a country or a currency,
 * with India as the fallback.
 */
import type { CurrencyCodeEnum } from '#/graphql/generated/enums';

export type Country = {
  readonly code: string;
  readonly name: string;
  readonly callingCode: string;
};

export const India: Country = { code: 'IN', name: 'India', callingCode: '+91' };
export const Malaysia: Country = { code: 'MY', name: 'Malaysia', callingCode: '+60' };

export const countryList: readonly Country[] = [India, Malaysia];

/**
 * Returns the shared constant, not a copy, which `getCurrencyCode` relies on when it compares
 * countries by identity.
 */
export function getCountryFromCode(code: string | null | undefined): Country {
  return countryList.find((country) => country.code === code) ?? India;
}

export function getCurrencyFromCountryCode(code: string | null | undefined): CurrencyCodeEnum {
  return code === Malaysia.code ? 'MYR' : 'INR';
}
