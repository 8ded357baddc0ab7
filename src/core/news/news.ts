import { type Asker, isHere } from '#/core/store/asker';
import { openStoredList } from '#/core/store/storedList';
import { drawRandomBits } from '#/platform/device/secureRandom';

/** How a request ended whose screen the user has left meanwhile. */
export type News = { title: string; variant: 'positive' | 'warning' | 'negative' };

type Letter = News & { id: string; to: Asker };

const letters = openStoredList<Letter>('NEWS', ['id', 'to', 'title']);

/**
 * Keeps news for the user and merchant who made the request until they're closed, also through a
 * lock, a sign-out or a restart. An `id` lets them be taken back once they're out of date.
 */
export function leaveNews(to: Asker, news: News, id = String(drawRandomBits())) {
  dropNews(id);
  letters.change((waiting) => [...waiting, { ...news, id, to }]);
  return id;
}

export const subscribeToNews = letters.subscribe;

/** The latest news for the current user and merchant. */
export function findNews() {
  return letters.read().findLast(({ to }) => isHere(to));
}

export function dropNews(id: string) {
  const isOther = (letter: Letter) => letter.id !== id;
  if (!letters.read().every(isOther)) letters.change((waiting) => waiting.filter(isOther));
}
