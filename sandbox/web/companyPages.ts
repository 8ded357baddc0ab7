/*
 * Serves placeholder pages for the company's sites, and one page of a stranger. The start of the
 * path picks the site, the rest of it picks title and purpose, and dashboards greet a visitor by
 * name or say that nobody is signed in. Both kinds of page carry the same row of buttons, which
 * post messages to the app around them.
 */
import type { ServerResponse } from 'node:http';
import { sandboxSettings } from '../../scripts/sandboxSettings.mjs';
import { describeCompanyPage } from './companyPurposes';
import { type Exchange, sendHtml } from './http';
import { escapeHtml, renderPage } from './page';
import { findVisitor } from './visitor';

const DASHBOARDS = [
  sandboxSettings.EXPO_PUBLIC_DASHBOARD_URL,
  sandboxSettings.EXPO_PUBLIC_SECOND_BRAND_DASHBOARD_URL,
];

/**
 * The keys are compared with the start of a request's path, so the settings used here have to hold
 * paths.
 */
const SITE_NAMES: Record<string, string> = {
  [sandboxSettings.EXPO_PUBLIC_DASHBOARD_URL]: 'Kestrane Dashboard',
  [sandboxSettings.EXPO_PUBLIC_SECOND_BRAND_DASHBOARD_URL]: 'Ondrel Dashboard',
  [sandboxSettings.EXPO_PUBLIC_WEBSITE_URL]: 'Kestrane',
  [sandboxSettings.EXPO_PUBLIC_SECOND_BRAND_WEBSITE_URL]: 'Ondrel',
  [sandboxSettings.EXPO_PUBLIC_KNOWLEDGE_BASE_URL]: 'Kestrane Help',
  '/pdf-merger': 'PDF Merger',
  '/play-store': 'Play Store',
  '/app-store': 'App Store',
};

/**
 * Order matters: the first path that fits wins, so one that begins like another has to stand
 * before it.
 */
export const companyPagePaths = Object.keys(SITE_NAMES);

const BRIDGE_MESSAGES = {
  'Hide header': { eventType: 'HIDE_HEADER' },
  'Show header': { eventType: 'SHOW_HEADER' },
  'Share a link': {
    eventType: 'SHARE',
    data: { title: 'Lotus & Loom', url: 'https://lotusandloom.example' },
  },
  'Copy a text': { eventType: 'COPY', data: 'Copied from the page' },
  'Close page': { eventType: 'EXIT' },
  'Send nonsense': 'not JSON',
};

/** Buttons for every message that a page can send to the app around it. */
function renderBridge(messages: Record<string, object | string> = BRIDGE_MESSAGES) {
  const buttons = Object.entries(messages).map(([label, message]) => {
    // A string goes out as it stands, which is how "Send nonsense" delivers text that does not
    // parse.
    const text = typeof message === 'string' ? message : JSON.stringify(message);
    // The browser undoes the escaping when the script reads the dataset, so the app gets the plain
    // JSON.
    return `<button data-message="${escapeHtml(text)}">${label}</button>`;
  });
  return `
    <p class="buttons">${buttons.join('')}</p>
    <script>
      const app = window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, '*') };
      for (const button of document.querySelectorAll('[data-message]')) {
        button.addEventListener('click', () => app.postMessage(button.dataset.message));
      }
    </script>`;
}

function needsSession(sitePath: string) {
  return DASHBOARDS.includes(sitePath);
}

export function serveCompanyPage(exchange: Exchange) {
  const { response, url } = exchange;
  const sitePath = companyPagePaths.find((candidate) => url.pathname.startsWith(candidate)) ?? '';
  const site = SITE_NAMES[sitePath] ?? '';
  const visitor = findVisitor(exchange);
  if (needsSession(sitePath) && !visitor) {
    sendHtml(response, renderPage({ site, title: 'Sign in', body: '<p>You are signed out.</p>' }));
    return;
  }
  // Without the site's own part, "/app/fee-bearer" is left, for example, which gives the title
  // "Fee bearer".
  const { title, purpose } = describeCompanyPage(url.pathname.slice(sitePath.length));
  // Other sites show no greeting, even to a visitor with a session.
  const greeting =
    visitor && needsSession(sitePath)
      ? `<p>Signed in as ${escapeHtml(visitor.user.name)}.</p>`
      : '';
  const body = `
    <p>Here would be a page of the company${purpose ? `, on which one can ${purpose}` : ''}.</p>
    ${greeting}
    <details>
      <summary>Try out what such a page can do</summary>
      ${renderBridge()}
      <p><a href="${escapeHtml(sitePath)}/more/next-page">Go to another page</a></p>
    </details>`;
  sendHtml(response, renderPage({ site, title, body }));
}

/** A page of somebody else, who sends the same messages. */
export function serveForeignPage(response: ServerResponse) {
  // The added button sends USER_AUTH, a message that the company's own pages here do not offer.
  const body = `<p>This page does not belong to the company.</p>${renderBridge({
    ...BRIDGE_MESSAGES,
    'Sign somebody in': {
      eventType: 'USER_AUTH',
      data: { phone: '9000000000', userId: 'stranger', merchantId: 'stranger', name: 'Stranger' },
    },
  })}`;
  sendHtml(response, renderPage({ site: 'Elsewhere', title: 'A foreign page', body }));
}
