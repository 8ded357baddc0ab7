import type { ApolloCache } from '@apollo/client/cache';
import { clearShortcuts } from '#/core/shortcuts/shortcuts';
import { appStore } from '#/core/store/appStore';

/** Answers that are the user's or the company's own, or that name the merchant they are about. */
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
 * Does so at each switch of merchant, before any screen has been drawn for the new one. What
 * the user might do for the former from the app's icon goes, too: Home offers it anew.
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
