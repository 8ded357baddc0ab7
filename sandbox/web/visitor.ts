import { SESSION_COOKIE } from '../visit';
import { type Exchange, readCookie } from './http';

/** The user who is signed in in this browser, and the first of their merchants. */
export function findVisitor({ world, request }: Exchange) {
  const session = world.sessions.get(readCookie(request, SESSION_COOKIE) ?? '');
  if (!session?.isComplete) return undefined;
  const user = world.users.find(({ id }) => id === session.userId);
  const membership = world.memberships.find(({ userId }) => userId === session.userId);
  const merchant = world.merchants.find(({ id }) => id === membership?.merchantId);
  return user && merchant && { session, user, merchant };
}
