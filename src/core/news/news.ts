import { type Asker, isHere } from '#/core/store/asker';
import { openStoredList } from '#/core/store/storedList';

/** How a request ended whose screen the user has left meanwhile. */
export type News = { title: string; variant: 'positive' | 'warning' | 'negative' };

type Letter = News & { to: Asker };

const letters = openStoredList<Letter>('NEWS', ['to', 'title']);

/**
 * Keeps news for the user and merchant who made the request, also through a lock, a sign-out or a
 * restart.
 */
export function leaveNews(to: Asker, news: News) {
  letters.change((waiting) => [...waiting, { ...news, to }]);
}

/** News that were shown and not closed yet. Kept in memory only, so that no restart repeats them. */
let told: readonly Letter[] = [];

/** The oldest news for the current user and merchant. */
export function findNews() {
  return [...told, ...letters.read()].find(({ to }) => isHere(to));
}

export function markAsTold(news: Letter) {
  if (told.includes(news)) return;
  told = [...told, news];
  letters.change((waiting) => waiting.filter((letter) => letter !== news));
}

export function dropNews(news: Letter) {
  told = told.filter((letter) => letter !== news);
}
