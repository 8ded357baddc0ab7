/*
 * Picks the address that goes before a page's path, by country and kind of site. The hook takes
 * the active country from its provider and leaves the choice to a plain function, which also works
 * outside React.
 */
import { useCountry } from '#/core/country/CountryProvider';
import { buildConfig } from '#/platform/buildConfig';

export const WebviewBaseUrlEnum = {
  MERCHANT_DASHBOARD: 'merchantDashboard',
  KNOWLEDGE_BASE: 'knowledgeBase',
  WEBSITE_URL: 'websiteUrl',
  EASY_DASHBOARD_URL: 'easyUrl',
  OTHER: 'other',
} as const;
export type WebviewBaseUrlEnum = (typeof WebviewBaseUrlEnum)[keyof typeof WebviewBaseUrlEnum];

/**
 * The full `Record` makes a new kind fail to compile until it has an address here.
 */
const indianBaseUrls: Record<WebviewBaseUrlEnum, string> = {
  merchantDashboard: buildConfig.DASHBOARD_URL,
  knowledgeBase: buildConfig.KNOWLEDGE_BASE_URL,
  websiteUrl: buildConfig.WEBSITE_URL,
  easyUrl: buildConfig.ONBOARDING_SITE_URL,
  other: buildConfig.WEBSITE_URL,
};

/**
 * India's addresses are spread first, so that the keys after them win; a kind not named under `MY`
 * keeps India's.
 */
export const WebviewBaseUrlType = {
  IN: indianBaseUrls,
  MY: {
    ...indianBaseUrls,
    merchantDashboard: buildConfig.SECOND_BRAND_DASHBOARD_URL,
    other: `${buildConfig.SECOND_BRAND_WEBSITE_URL}/s`,
  },
};

export function getWebviewBaseUrl(
  countryCode: string | null | undefined,
  kind: WebviewBaseUrlEnum,
) {
  // 'SG', null and undefined all take the `IN` branch.
  return WebviewBaseUrlType[countryCode === 'MY' ? 'MY' : 'IN'][kind];
}

/** The address that a page's path follows in the user's country. */
export function useWebviewBaseUrl(kind: WebviewBaseUrlEnum) {
  return getWebviewBaseUrl(useCountry().activeCountry, kind);
}
