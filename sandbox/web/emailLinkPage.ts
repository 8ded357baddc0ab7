/*
 * Answers the link in a message to a new login e-mail: what follows the prefix in the path goes to
 * takeNewEmail, and whether an address comes back picks the wording.
 */
import { EMAIL_LINKS_PATH, takeNewEmail } from '../world/loginEmail';
import { type Exchange, sendHtml } from './http';
import { escapeHtml, renderPage } from './page';

/** Where the message to a new login e-mail leads. */
export function serveEmailLink({ response, url, world }: Exchange) {
  const address = takeNewEmail(world, url.pathname.slice(EMAIL_LINKS_PATH.length));
  const body = address
    ? `<p>Sign in with ${escapeHtml(address)} from now on.</p>`
    : '<p>This link is no longer valid, or somebody else has taken the address.</p>';
  const title = address ? 'Your email is verified' : 'Nothing has changed';
  sendHtml(response, renderPage({ site: 'Kestrane', title, body }));
}
