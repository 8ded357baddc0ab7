import { findSession } from '../sessions';
import type { Exchange } from './http';

/** The user who is signed in in this browser, and the first of their merchants. */
export function findVisitor(exchange: Exchange) {
  const { world } = exchange;
  const session = findSession(exchange);
  if (!session?.isComplete) return undefined;
  const user = world.users.find(({ id }) => id === session.userId);
  const membership = world.memberships.find(({ userId }) => userId === session.userId);
  const merchant = world.merchants.find(({ id }) => id === membership?.merchantId);
  return user && merchant && { session, user, merchant };
}
