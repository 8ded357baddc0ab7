import { enUS } from 'date-fns/locale/en-US';
import { useSyncExternalStore } from 'react';
import { catalogues, type Language, onNewTexts, type Texts } from './catalogues';
import { addStartTexts } from './startTexts';
import type { TextKey } from './TextKey';

addStartTexts();

/** The app has no setting for the language yet. */
const language = 'en' as Language;

/** A text that the catalogue lacks shows its path. */
function t(key: TextKey): string {
  let found: string | Texts | undefined = catalogues[language];
  for (const name of key.split('.')) found = (found as Texts | undefined)?.[name];
  return typeof found === 'string' ? found : key;
}

export type Translate = typeof t;

const i18n = { language, t };

/** In development a text may change while its screen is open: a new `t` has the screen draw again. */
let liveTexts = i18n;
onNewTexts(() => {
  liveTexts = { language, t: (key) => t(key) };
});
const useLiveTexts = () => useSyncExternalStore(onNewTexts, () => liveTexts);

/** Components get their texts by this hook, by which a new language could reach them one day. */
export const useTranslation = process.env.NODE_ENV === 'development' ? useLiveTexts : () => i18n;

export const dateLocale = enUS;

export default i18n;
