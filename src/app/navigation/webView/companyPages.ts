import { hasSameOrigin, isPageOf } from '#/core/urls/sites';
import { buildConfig } from '#/platform/buildConfig';

const COMPANY_SITES = [
  buildConfig.DASHBOARD_URL,
  buildConfig.SECOND_BRAND_DASHBOARD_URL,
  buildConfig.WEBSITE_URL,
  buildConfig.SECOND_BRAND_WEBSITE_URL,
  buildConfig.KNOWLEDGE_BASE_URL,
  buildConfig.ONBOARDING_SITE_URL,
];

const SESSION_SITES = [`${buildConfig.DASHBOARD_URL}/app`, buildConfig.SECOND_BRAND_DASHBOARD_URL];

/** The web dashboard knows its user by the session's cookies; no other page may have them. */
export function needsSessionCookie(url: string) {
  return SESSION_SITES.some((site) => isPageOf(url, site));
}

/** Only the company's own pages may share, copy or close through the app, and be named by a link. */
export function isCompanyPage(pageUrl: string) {
  return COMPANY_SITES.some((site) => hasSameOrigin(pageUrl, site));
}
