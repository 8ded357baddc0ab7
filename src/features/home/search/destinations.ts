import fuzzysort from 'fuzzysort';
import { Malaysia } from '#/core/country/countries';
import { isFeatureAllowed } from '#/core/gates/isFeatureAllowed';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { getWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import type { MerchantActivationStatusEnum, UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { getSearchConfig, type SearchConfigEntry } from './searchConfig';

/** All that somebody may open, in the table's order. */
export function listDestinations(
  role: UserRolePaymentsEnum | null | undefined,
  activationStatus: MerchantActivationStatusEnum | null | undefined,
  country: string,
) {
  const dashboardUrl = getWebviewBaseUrl(country, WebviewBaseUrlEnum.MERCHANT_DASHBOARD);
  return getSearchConfig(dashboardUrl).filter(
    ({ id, featureGate, featureFlag }) =>
      // Malaysia has no payment handles, and their gate knows no countries.
      (id !== 'paymentHandle' || country !== Malaysia.code) &&
      (!featureGate || isFeatureAllowed(featureGate, role, activationStatus, country)) &&
      (!featureFlag || RemoteConfig.getValue(featureFlag)),
  );
}

/**
 * Destinations whose title or keywords contain the term's letters in order, the best match first.
 */
export function findDestinations(term: string, destinations: readonly SearchConfigEntry[]) {
  // An empty term would match everything.
  if (!term) return [];
  const keys = ['title', 'keywords'];
  const matches = fuzzysort.go(term, destinations, { keys, limit: 0, threshold: 0 });
  return matches.map(({ obj }) => obj);
}
