import { SESSION_COOKIE } from '../visit';
import { type Exchange, readCookie } from './http';

/** Who is signed in in the browser that asks, and for which business first of all. */
export function findVisitor({ world, request }: Exchange) {
  const session = world.sessions.get(readCookie(request, SESSION_COOKIE) ?? '');
  if (!session?.isComplete) return undefined;
  const user = world.users.find(({ id }) => id === session.userId);
  const membership = world.memberships.find(({ userId }) => userId === session.userId);
  const merchant = world.merchants.find(({ id }) => id === membership?.merchantId);
  return user && merchant && { session, user, merchant };
}
