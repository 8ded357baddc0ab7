import { type Asker, isHere } from '#/core/store/asker';
import { openStoredList } from '#/core/store/storedList';

/** How something ended that was asked for on a screen that has gone since. */
export type News = { title: string; variant: 'positive' | 'warning' | 'negative' };

type Letter = News & { to: Asker };

const letters = openStoredList<Letter>('NEWS');

/** Reaches whoever has asked, also after a lock, a sign-out or a restart, and nobody else. */
export function leaveNews(to: Asker, news: News) {
  letters.change((waiting) => [...waiting, { ...news, to }]);
}

/** What waits longest for whoever is here. */
export function findNews() {
  return letters.read().find(({ to }) => isHere(to));
}

export function dropNews(told: Letter) {
  letters.change((waiting) => waiting.filter((letter) => letter !== told));
}
