import type { currencyList } from '#/core/country/currencies';

type Sections = typeof currencyList;

/** Every section stays, though it may become empty. */
export function filterCurrencies(sections: Sections, searchText: string) {
  // Keyboards put a blank behind a word that they have suggested.
  const wanted = searchText.trim();
  const code = wanted.toUpperCase();
  const name = wanted.toLowerCase();
  return sections.map(({ title, data }) => ({
    title,
    data: data.filter(
      (currency) => currency.code.includes(code) || currency.name.toLowerCase().includes(name),
    ),
  }));
}
