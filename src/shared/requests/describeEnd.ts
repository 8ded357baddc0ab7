/*
 * Turns the outcome of a request into a title and a variant for the news. UNKNOWN gets "warning"
 * rather than "negative", since the work may have been done; both of these ends also put their
 * message into the title.
 */
import { constructTranslatedSentence } from '#/core/formats/text';
import type { News } from '#/core/news/news';
import i18n from '#/i18n/i18n';

type End = { end: 'DONE' } | { end: 'NOT_DONE' | 'UNKNOWN'; message: string };

/** Words the result of a request for a user who has left its screen. */
export function describeEnd(subject: string, outcome: End): News {
  if (outcome.end === 'DONE') {
    const title = constructTranslatedSentence(i18n.t('news.done'), [subject]);
    return { variant: 'positive', title };
  }
  const isUnknown = outcome.end === 'UNKNOWN';
  const text = i18n.t(isUnknown ? 'news.unknown' : 'news.notDone');
  const title = constructTranslatedSentence(text, [subject, outcome.message]);
  return { variant: isUnknown ? 'warning' : 'negative', title };
}
