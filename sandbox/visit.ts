import type { ServerResponse } from 'node:http';
import { GraphQLError } from 'graphql';
import type { GraphQLParams } from 'graphql-yoga';
import { MINUTE } from './world/days';
import type { MerchantRecord, Role, SessionRecord, UserRecord } from './world/records';
import type { AnswerChange, World } from './world/world';

const STEP_UP_MINUTES = 15;

/** One request to /graphql: the world that it sees and the session that it brought. */
export type Visit = {
  world: World;
  /** The organisation that the request names, or else Kestrane. */
  organisationId: string;
  session: SessionRecord | undefined;
  csrfToken: string | undefined;
  /** The app's own headers, without the CSRF token. */
  headers: Record<string, string>;
  response: ServerResponse;
  /** What tests have ordered to be changed in the answer as a whole. */
  answerChanges: AnswerChange[];
  /** Where the visitor reached the server. */
  origin: string;
  /** The request as it came; its variables include those that the document does not declare. */
  params: GraphQLParams;
};

export type UserVisit = Visit & { session: SessionRecord; user: UserRecord };

export type MemberVisit = UserVisit & { merchant: MerchantRecord; role: Role };

/** A root field's answer; the functions below decide who gets it. */
export type RootField = (args: never, visit: Visit) => unknown;

export function refuseSession(message: string): never {
  // The app's GraphQL client reads the first status, and its session check the second.
  throw new GraphQLError(message, { extensions: { status: 401, response: { status: 401 } } });
}

export function refuse(message: string): never {
  throw new GraphQLError(message);
}

function requireUser(visit: Visit): UserVisit {
  const { session, world, csrfToken } = visit;
  const user = world.users.find(({ id }) => id === session?.userId);
  if (!session || !user) return refuseSession('You are signed out.');
  if (csrfToken !== session.csrfToken) return refuseSession('The CSRF token is not valid.');
  return { ...visit, session, user };
}

export function requireCompleteSession(visit: Visit): UserVisit {
  const userVisit = requireUser(visit);
  return userVisit.session.isComplete ? userVisit : refuseSession('Finish signing in first.');
}

export function getRole(world: World, userId: string, merchantId: string): Role | undefined {
  return world.memberships.find(
    (membership) => membership.userId === userId && membership.merchantId === merchantId,
  )?.role;
}

function requireMember(visit: Visit): MemberVisit {
  const userVisit = requireCompleteSession(visit);
  const merchant = visit.world.merchants.find(
    ({ id }) => id === visit.headers['x-dashboard-merchant-id'],
  );
  const role = merchant && getRole(visit.world, userVisit.user.id, merchant.id);
  if (!merchant || !role) return refuse('You have no access to this business.');
  return { ...userVisit, merchant, role };
}

/** Needs no session, such as a sign-in. */
export function anyone<Args>(answer: (args: Args, visit: Visit) => unknown): RootField {
  return answer;
}

/** A session is enough, even one that still lacks the second factor. */
export function signingIn<Args>(answer: (args: Args, visit: UserVisit) => unknown): RootField {
  return (args: Args, visit) => answer(args, requireUser(visit));
}

/** For what belongs to the user and to no merchant. */
export function signedIn<Args>(answer: (args: Args, visit: UserVisit) => unknown): RootField {
  return (args: Args, visit) => answer(args, requireCompleteSession(visit));
}

/** For what belongs to the merchant that the request names; the user must have a role there. */
export function member<Args>(answer: (args: Args, visit: MemberVisit) => unknown): RootField {
  return (args: Args, visit) => answer(args, requireMember(visit));
}

/** As `member`, for these roles only. */
export function memberAs<Args>(
  roles: Role[],
  answer: (args: Args, visit: MemberVisit) => unknown,
): RootField {
  return member((args: Args, visit) =>
    roles.includes(visit.role) ? answer(args, visit) : refuse('Your role does not allow this.'),
  );
}

/** As `memberAs`, and only shortly after the user gave the second factor again. */
export function memberAfterStepUp<Args>(
  roles: Role[],
  answer: (args: Args, visit: MemberVisit) => unknown,
): RootField {
  return memberAs(roles, (args: Args, visit) => {
    requireStepUpPass(visit);
    return answer(args, visit);
  });
}

export function grantStepUpPass({ session, world }: UserVisit) {
  session.stepUpUntil = new Date(world.now().getTime() + STEP_UP_MINUTES * MINUTE);
}

export function hasStepUpPass({ session, world }: UserVisit): boolean {
  return session.stepUpUntil !== null && session.stepUpUntil > world.now();
}

function requireStepUpPass(visit: UserVisit) {
  if (!hasStepUpPass(visit)) refuse('This took too long, or is done already. Start again, please.');
}

/** Each proof of the second factor allows one change. */
export function spendStepUpPass({ session }: UserVisit) {
  session.stepUpUntil = null;
}

/**
 * A user with two-factor authentication has to prove it again before changing an e-mail address,
 * phone number or password.
 */
export function protectProofs(visit: UserVisit) {
  if (visit.user.isTwoFactorEnabled) requireStepUpPass(visit);
}
