import { useEffect, useState } from 'react';
import AuthStorage from '#/core/store/AuthStorage';
import { buildConfig } from '#/platform/buildConfig';

export const WebviewBaseUrlEnum = {
  MERCHANT_DASHBOARD: 'merchantDashboard',
  KNOWLEDGE_BASE: 'knowledgeBase',
  WEBSITE_URL: 'websiteUrl',
  EASY_DASHBOARD_URL: 'easyUrl',
  OTHER: 'other',
} as const;
export type WebviewBaseUrlEnum = (typeof WebviewBaseUrlEnum)[keyof typeof WebviewBaseUrlEnum];

const indianBaseUrls: Record<WebviewBaseUrlEnum, string> = {
  merchantDashboard: buildConfig.DASHBOARD_URL,
  knowledgeBase: buildConfig.KNOWLEDGE_BASE_URL,
  websiteUrl: buildConfig.WEBSITE_URL,
  easyUrl: buildConfig.ONBOARDING_SITE_URL,
  other: buildConfig.WEBSITE_URL,
};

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
  return WebviewBaseUrlType[countryCode === 'MY' ? 'MY' : 'IN'][kind];
}

/**
 * The address that a page's path follows, by the stored country. It is empty
 * until the store has answered, so build page addresses when the user acts.
 */
export function useWebviewBaseUrl(kind: WebviewBaseUrlEnum) {
  const [countryCode, setCountryCode] = useState<string | null>();

  useEffect(() => {
    AuthStorage.getItem('COUNTRY_CODE_SELECTED').then(
      (code) => setCountryCode(code ?? null),
      () => setCountryCode(null),
    );
  }, []);

  return countryCode === undefined ? '' : getWebviewBaseUrl(countryCode, kind);
}
