import { enUS } from 'date-fns/locale/en-US';
import startTexts from './en/start.json';
import type { TextKey } from './TextKey';

type Texts = { [name: string]: string | Texts };
type Language = 'en' | 'hindi';

const catalogues: Record<Language, Texts> = { en: startTexts, hindi: {} };

/** Nothing changes it yet. */
const language = 'en' as Language;

/** A text that the catalogue lacks shows its path. */
function t(key: TextKey): string {
  let found: string | Texts | undefined = catalogues[language];
  for (const name of key.split('.')) found = (found as Texts | undefined)?.[name];
  return typeof found === 'string' ? found : key;
}

export type Translate = typeof t;

function addTexts(to: Language, texts: Texts) {
  Object.assign(catalogues[to], texts);
}

const i18n = { language, t, addTexts };

/** Components get their texts by this hook, by which a new language could reach them one day. */
export const useTranslation = () => i18n;

export const dateLocale = enUS;

export default i18n;
