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

function parse(address: string) {
  return URL.canParse(address) ? new URL(address) : undefined;
}

/** Whether an address lies below another on the same host; a host that only begins alike is a stranger. */
function isBelow(address: URL, site: URL) {
  const sitePath = site.pathname.replace(/\/$/, '');
  return (
    address.origin === site.origin &&
    (address.pathname === sitePath || address.pathname.startsWith(`${sitePath}/`))
  );
}

/** The web dashboard knows its user by the session's cookies; no other page may have them. */
export function needsSessionCookie(url: string) {
  const page = parse(url);
  return SESSION_SITES.map(parse).some((site) => page && site && isBelow(page, site));
}

/** Only the company's own pages may share, copy or close through the app, and be named by a link. */
export function isCompanyPage(pageUrl: string) {
  const page = parse(pageUrl);
  return COMPANY_SITES.map(parse).some((site) => page && site && page.origin === site.origin);
}

/** What a page may have the phone open: nothing that runs a script or reads the device. */
export function isWebAddress(url: string) {
  return ['http:', 'https:'].includes(parse(url)?.protocol ?? '');
}
