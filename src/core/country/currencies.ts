/*
 * Keeps the table of currencies in two titled sections and answers lookups on it. The sections are
 * flattened once when the module loads, and both lookups walk that flat list, so it makes no
 * difference to them in which section a currency stands. One goes from a country to a currency
 * code and falls back to INR; the other goes from a code to its row and leaves a miss to the
 * caller.
 */
import type { CurrencyCodeEnum } from '#/graphql/generated/enums';
import { type Country, India, Malaysia } from './countries';

/**
 * The code is the key of a row. Symbols repeat, as `$` stands for USD, BBD and BMD, and `₨` for
 * MUR and PKR, so a symbol can't lead back to its currency.
 */
export type CurrencyInfo = {
  readonly code: CurrencyCodeEnum;
  /**
   * `getCurrencySign` puts this before an amount, and its last character decides the spacing: `S$`
   * stands right at the digits, while `RM` gets a no-break space. Some rows repeat the code, as
   * SEK does, and so read like a currency that isn't listed.
   */
  readonly symbol: string;
  readonly name: string;
  /**
   * Set for INR and MYR alone, the currencies of the two countries in `countryList`.
   * `getCurrencyCode` finds a row by this object; without it, Malaysia would fall back to INR.
   */
  readonly country?: Country;
  /**
   * Stands in the same rows as `country` and is taken from that constant, so the two can't differ.
   */
  readonly countryCode?: string;
};

/**
 * A code may stand in one section only, so a currency that moves to the frequent ones must leave
 * the others. The tests check this and the section sizes, 4 and 89. The second section runs
 * alphabetically by code, while the first has an order of its own.
 */
export const currencyList: readonly { title: string; data: readonly CurrencyInfo[] }[] = [
  {
    title: 'Frequently used',
    data: [
      { code: 'INR', symbol: '₹', name: 'Indian Rupee', country: India, countryCode: India.code },
      { code: 'USD', symbol: '$', name: 'US Dollar' },
      { code: 'EUR', symbol: '€', name: 'Euro' },
      { code: 'SGD', symbol: 'S$', name: 'Singapore Dollar' },
    ],
  },
  {
    title: 'Others',
    data: [
      { code: 'AED', symbol: 'د.إ', name: 'Emirati Dirham' },
      { code: 'ALL', symbol: 'Lek', name: 'Albanian Lek' },
      { code: 'AMD', symbol: '֏', name: 'Armenian Dram' },
      { code: 'ARS', symbol: 'ARS', name: 'Argentine Peso' },
      { code: 'AUD', symbol: 'A$', name: 'Australian Dollar' },
      { code: 'AWG', symbol: 'Afl.', name: 'Aruban or Dutch Guilder' },
      { code: 'BBD', symbol: '$', name: 'Barbadian or Bajan Dollar' },
      { code: 'BDT', symbol: '৳', name: 'Bangladeshi Taka' },
      { code: 'BMD', symbol: '$', name: 'Bermudian Dollar' },
      { code: 'BND', symbol: 'BND', name: 'Bruneian Dollar' },
      { code: 'BOB', symbol: 'Bs', name: 'Bolivian Bolíviano' },
      { code: 'BSD', symbol: 'B$', name: 'Bahamian Dollar' },
      { code: 'BWP', symbol: 'P', name: 'Botswana Pula' },
      { code: 'BZD', symbol: 'BZ$', name: 'Belizean Dollar' },
      { code: 'CAD', symbol: 'C$', name: 'Canadian Dollar' },
      { code: 'CHF', symbol: 'CHf', name: 'Swiss Franc' },
      { code: 'CNY', symbol: '¥', name: 'Chinese Yuan Renminbi' },
      { code: 'COP', symbol: 'COL$', name: 'Colombian Peso' },
      { code: 'CRC', symbol: '₡', name: 'Costa Rican Colon' },
      { code: 'CUP', symbol: '$MN', name: 'Cuban Peso' },
      { code: 'CZK', symbol: 'Kč', name: 'Czech Koruna' },
      { code: 'DKK', symbol: 'DKK', name: 'Danish Krone' },
      { code: 'DOP', symbol: 'RD$', name: 'Dominican Peso' },
      { code: 'DZD', symbol: 'د.ج', name: 'Algerian Dinar' },
      { code: 'EGP', symbol: 'E£', name: 'Egyptian Pound' },
      { code: 'ETB', symbol: 'ብር', name: 'Ethiopian Birr' },
      { code: 'FJD', symbol: 'FJ$', name: 'Fijian Dollar' },
      { code: 'GBP', symbol: '£', name: 'British Pound' },
      { code: 'GHS', symbol: 'GH₵', name: 'Ghanaian Cedi' },
      { code: 'GIP', symbol: 'GIP', name: 'Gibraltar Pound' },
      { code: 'GMD', symbol: 'D', name: 'Gambian Dalasi' },
      { code: 'GTQ', symbol: 'Q', name: 'Guatemalan Quetzal' },
      { code: 'GYD', symbol: 'G$', name: 'Guyanese Dollar' },
      { code: 'HKD', symbol: 'HK$', name: 'Hong Kong Dollar' },
      { code: 'HNL', symbol: 'HNL', name: 'Honduran Lempira' },
      { code: 'HRK', symbol: 'kn', name: 'Croatian Kuna' },
      { code: 'HTG', symbol: 'G', name: 'Haitian Gourde' },
      { code: 'HUF', symbol: 'Ft', name: 'Hungarian Forint' },
      { code: 'IDR', symbol: 'Rp', name: 'Indonesian Rupiah' },
      { code: 'ILS', symbol: '₪', name: 'Israeli Shekel' },
      { code: 'JMD', symbol: 'J$', name: 'Jamaican Dollar' },
      { code: 'KES', symbol: 'Ksh', name: 'Kenyan Shilling' },
      { code: 'KGS', symbol: 'Лв', name: 'Kyrgyzstani Som' },
      { code: 'KHR', symbol: '៛', name: 'Cambodian Riel' },
      { code: 'KYD', symbol: 'CI$', name: 'Caymanian Dollar' },
      { code: 'KZT', symbol: '₸', name: 'Kazakhstani Tenge' },
      { code: 'LAK', symbol: '₭', name: 'Lao Kip' },
      { code: 'LBP', symbol: 'ل.ل.\u200e', name: 'Lebanese Pound' },
      { code: 'LKR', symbol: 'රු', name: 'Sri Lankan Rupee' },
      { code: 'LRD', symbol: 'L$', name: 'Liberian Dollar' },
      { code: 'LSL', symbol: 'LSL', name: 'Basotho Loti' },
      { code: 'MAD', symbol: 'د.م.', name: 'Moroccan Dirham' },
      { code: 'MDL', symbol: 'MDL', name: 'Moldovan Leu' },
      { code: 'MKD', symbol: 'ден', name: 'Macedonian Denar' },
      { code: 'MMK', symbol: 'MMK', name: 'Burmese Kyat' },
      { code: 'MNT', symbol: '₮', name: 'Mongolian Tughrik' },
      { code: 'MOP', symbol: 'MOP$', name: 'Macau Pataca' },
      { code: 'MUR', symbol: '₨', name: 'Mauritian Rupee' },
      { code: 'MVR', symbol: 'Rf', name: 'Maldivian Rufiyaa' },
      { code: 'MWK', symbol: 'MK', name: 'Malawian Kwacha' },
      { code: 'MXN', symbol: 'Mex$', name: 'Mexican Peso' },
      {
        code: 'MYR',
        symbol: 'RM',
        name: 'Malaysian Ringgit',
        country: Malaysia,
        countryCode: Malaysia.code,
      },
      { code: 'NAD', symbol: 'N$', name: 'Namibian Dollar' },
      { code: 'NGN', symbol: '₦', name: 'Nigerian Naira' },
      { code: 'NIO', symbol: 'NIO', name: 'Nicaraguan Cordoba' },
      { code: 'NOK', symbol: 'NOK', name: 'Norwegian Krone' },
      { code: 'NPR', symbol: 'रू', name: 'Nepalese Rupee' },
      { code: 'NZD', symbol: 'NZ$', name: 'New Zealand Dollar' },
      { code: 'PEN', symbol: 'S/', name: 'Peruvian Sol' },
      { code: 'PGK', symbol: 'PGK', name: 'Papua New Guinean Kina' },
      { code: 'PHP', symbol: '₱', name: 'Philippine Peso' },
      { code: 'PKR', symbol: '₨', name: 'Pakistani Rupee' },
      { code: 'QAR', symbol: 'QR', name: 'Qatari Riyal' },
      { code: 'RUB', symbol: '₽', name: 'Russian Ruble' },
      { code: 'SAR', symbol: 'SR', name: 'Saudi Arabian Riyal' },
      { code: 'SCR', symbol: 'SRe', name: 'Seychellois Rupee' },
      { code: 'SEK', symbol: 'SEK', name: 'Swedish Krona' },
      { code: 'SLL', symbol: 'Le', name: 'Sierra Leonean Leone' },
      { code: 'SOS', symbol: 'Sh.so.', name: 'Somali Shilling' },
      { code: 'SSP', symbol: 'SS£', name: 'South Sudanese Pound' },
      { code: 'SVC', symbol: '₡', name: 'Salvadoran Colon' },
      { code: 'SZL', symbol: 'E', name: 'Swazi Lilangeni' },
      { code: 'THB', symbol: '฿', name: 'Thai Baht' },
      { code: 'TTD', symbol: 'TT$', name: 'Trinidadian Dollar' },
      { code: 'TZS', symbol: 'Sh', name: 'Tanzanian Shilling' },
      { code: 'UYU', symbol: '$U', name: 'Uruguayan Peso' },
      { code: 'UZS', symbol: "so'm", name: 'Uzbekistani Som' },
      { code: 'YER', symbol: '﷼', name: 'Yemeni Rial' },
      { code: 'ZAR', symbol: 'R', name: 'South African Rand' },
    ],
  },
];

/**
 * Both sections in one list, in table order, built once so that a lookup needn't flatten them
 * again.
 */
const allCurrencies = currencyList.flatMap((section) => section.data);

/**
 * Compares objects, not codes: the `Malaysia` constant gives MYR, while a copy with equal fields
 * gives INR. What `getCountryFromCode` returns will do, since it hands out the constants
 * themselves.
 */
export function getCurrencyCode(country: Country): CurrencyCodeEnum {
  return allCurrencies.find((currency) => currency.country === country)?.code ?? 'INR';
}

/**
 * The match is exact, so 'USD' is found and 'usd' is not. Undefined is an ordinary answer:
 * `getCurrencySign` then shows the code itself, which is how five JPY reads "JPY 5.00".
 */
export function getCurrencyInfoByCode(code: string): CurrencyInfo | undefined {
  return allCurrencies.find((currency) => currency.code === code);
}
