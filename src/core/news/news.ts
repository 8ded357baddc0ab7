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

/** The oldest news for the current user and merchant. */
export function findNews() {
  return letters.read().find(({ to }) => isHere(to));
}

export function dropNews(told: Letter) {
  letters.change((waiting) => waiting.filter((letter) => letter !== told));
}
