import type { ApolloCache } from '@apollo/client/cache';
import { clearShortcuts } from '#/core/shortcuts/shortcuts';
import { appStore } from '#/core/store/appStore';

/** Answers about the user or the company, and those that are stored under their merchant's id. */
export const KEPT_ANSWERS = [
  '__typename',
  'userById',
  'merchantById',
  'userAuthentication',
  'twoFactorPasswordEnabled',
  'organisationInformation',
  'organisationInformationByDomain',
];

/**
 * Drops what the server answered about the merchant that the user has left. Lists
 * and overviews are stored without a merchant's name and would pass for the new one's.
 */
export function forgetMerchantAnswers(cache: ApolloCache) {
  cache.modify({
    id: 'ROOT_QUERY',
    fields: (answer, { fieldName, DELETE }) => (KEPT_ANSWERS.includes(fieldName) ? answer : DELETE),
  });
}

/**
 * Forgets the answers whenever another merchant's id is stored, before any screen is drawn for that
 * merchant. Shortcuts behind the app's icon go too, and Home offers them again.
 */
export function forgetAtMerchantSwitch(cache: ApolloCache) {
  let lastMerchantId = appStore.getString('MERCHANT_ID');
  appStore.subscribe(() => {
    const merchantId = appStore.getString('MERCHANT_ID');
    if (!merchantId || merchantId === lastMerchantId) return;
    if (lastMerchantId) {
      forgetMerchantAnswers(cache);
      clearShortcuts();
    }
    lastMerchantId = merchantId;
  });
}
