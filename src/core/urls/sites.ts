function parse(address: string) {
  return URL.canParse(address) ? new URL(address) : undefined;
}

/** Whether a page comes from where a site comes from. An address that only begins alike is a stranger's. */
export function hasSameOrigin(pageUrl: string, siteUrl: string) {
  const page = parse(pageUrl);
  return page !== undefined && page.origin === parse(siteUrl)?.origin;
}

/** Whether a page lies below a site's address. */
export function isPageOf(pageUrl: string, siteUrl: string) {
  const page = parse(pageUrl);
  const site = parse(siteUrl);
  if (!page || !site || page.origin !== site.origin) return false;
  const sitePath = site.pathname.replace(/\/$/, '');
  return page.pathname === sitePath || page.pathname.startsWith(`${sitePath}/`);
}

/** What a page may have the phone open: nothing that runs a script or reads the device. */
export function isWebAddress(url: string) {
  return ['http:', 'https:'].includes(parse(url)?.protocol ?? '');
}
