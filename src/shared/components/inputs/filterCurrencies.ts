import type { currencyList } from '#/core/country/currencies';

type Sections = typeof currencyList;

/** Every section stays, though it may become empty. */
export function filterCurrencies(sections: Sections, searchText: string) {
  const code = searchText.toUpperCase();
  const name = searchText.toLowerCase();
  return sections.map(({ title, data }) => ({
    title,
    data: data.filter(
      (currency) => currency.code.includes(code) || currency.name.toLowerCase().includes(name),
    ),
  }));
}
