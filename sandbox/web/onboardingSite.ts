/*
 * Answers requests below the onboarding address with the visitor as JSON, a script from the
 * onboarding folder, or the same nearly empty page for any other path. That page loads site.js,
 * which picks the step from the browser's address. Its scripts ask for the visitor before they
 * show anything.
 */
import path from 'node:path';
import { sandboxSettings } from '../../scripts/sandboxSettings.mjs';
import { type Exchange, sendHtml, sendJson } from './http';
import { renderPage } from './page';
import { createStaticFiles } from './staticFiles';
import { findVisitor } from './visitor';

const SITE = sandboxSettings.EXPO_PUBLIC_ONBOARDING_SITE_URL;
export const ONBOARDING_SITE_PATH = `${SITE}/`;

const serveScript = createStaticFiles(path.resolve(__dirname, 'onboarding'), SITE);

/**
 * Signed out, the fields but foreignUrl are undefined, and the scripts take a missing userId to
 * mean that nobody is signed in.
 */
function describeVisitor(exchange: Exchange) {
  const visitor = findVisitor(exchange);
  return {
    organisationId: visitor?.user.organisationId,
    userId: visitor?.user.id,
    merchantId: visitor?.merchant.id,
    csrfToken: visitor?.session.csrfToken,
    foreignUrl: exchange.foreignUrl,
  };
}

/** The company's web pages on which merchants sign up and activate their accounts inside the app. */
export function serveOnboardingSite(exchange: Exchange) {
  const { response, url } = exchange;
  const pathname = url.pathname.slice(SITE.length);
  if (pathname === '/visitor') return sendJson(response, describeVisitor(exchange));
  if (pathname.endsWith('.js')) return serveScript(exchange);
  const body = `<div id="step"></div><script type="module" src="${SITE}/site.js"></script>`;
  sendHtml(response, renderPage({ site: 'Kestrane Onboarding', title: 'One moment …', body }));
}
