import type { ServerResponse } from 'node:http';
import type { Visit } from './visit';
import { type Exchange, readCookie } from './web/http';
import { addDays, DAY } from './world/days';
import { createSecret } from './world/ids';
import type { SessionRecord } from './world/records';

const SESSION_COOKIE = 'kst_session';
const SESSION_DAYS = 30;

export const writeSessionCookie = ({ id }: SessionRecord) => `${SESSION_COOKIE}=${id}`;

/** The session that the visitor brought, unless it has run out. */
export function findSession({ world, request }: Exchange) {
  const session = world.sessions.get(readCookie(request, SESSION_COOKIE) ?? '');
  return session && session.expiresAt > world.now() ? session : undefined;
}

type SessionPlace = Pick<Visit, 'world' | 'session' | 'response'>;

/** Replaces the visitor's session, so that no id from before the sign-in stays valid. */
export function openSession(
  visit: SessionPlace,
  { userId, source, isComplete }: Pick<SessionRecord, 'userId' | 'source' | 'isComplete'>,
) {
  closeSession(visit);
  const session: SessionRecord = {
    id: createSecret(),
    csrfToken: createSecret(),
    userId,
    source,
    isComplete,
    expiresAt: visit.world.now(),
    stepUpUntil: null,
    newMobileToken: null,
  };
  visit.world.sessions.set(session.id, session);
  visit.session = session;
  renewSession(visit, session);
  return session;
}

/** Extends the session, and sends its cookie and CSRF token again in case the app has lost them. */
export function renewSession({ world, response }: SessionPlace, session: SessionRecord) {
  session.expiresAt = addDays(world.now(), SESSION_DAYS);
  const maxAge = (SESSION_DAYS * DAY) / 1000;
  const expires = `expires=${session.expiresAt.toUTCString()}`;
  response.setHeader(
    'Set-Cookie',
    // Phones read `expires`. Browsers go by Max-Age, whatever day it is in this world.
    `${writeSessionCookie(session)}; ${expires}; Max-Age=${maxAge}; Path=/; HttpOnly; SameSite=Lax`,
  );
  // Phones let the app read Set-Cookie, and browsers don't.
  response.setHeader('x-set-cookie', `${writeSessionCookie(session)}; ${expires}; path=/`);
  response.setHeader('x-csrf-token', session.csrfToken);
}

export function expireSessionCookie(response: ServerResponse) {
  response.setHeader('Set-Cookie', `${SESSION_COOKIE}=; Max-Age=0; Path=/; HttpOnly; SameSite=Lax`);
}

export function closeSession(visit: SessionPlace) {
  if (!visit.session) return;
  visit.world.sessions.delete(visit.session.id);
  visit.session = undefined;
  expireSessionCookie(visit.response);
}
