import { enUS } from 'date-fns/locale/en-US';
import i18n from 'i18next';
import { initReactI18next } from 'react-i18next';
import { buildConfig } from '#/platform/buildConfig';
import startTexts from './en/start.json';

i18n.use(initReactI18next).init({
  resources: { en: { translation: startTexts } },
  lng: 'en',
  fallbackLng: 'en',
  debug: buildConfig.STAGE === 'development',
  interpolation: { escapeValue: false },
});

export const dateLocale = enUS;

export default i18n;
