/*
 * Runs the commands by which tests and the desk page steer a sandbox world. The path picks a
 * handler from the table, which gets the exchange and the parsed body; what it returns goes back
 * as JSON. Handlers report trouble by throwing, which becomes a 400 whose message the desk's own
 * control function throws again. Most read or change the world of the exchange, while those for
 * scenario and end replace or drop it by name.
 */
import { type DemoSignIn, demoSignIns } from '../demoSignIns';
import { getCountry } from '../scenarios/organisations';
import { type ScenarioName, scenarioChoices, scenarioNames } from '../scenarios/scenarios';
import { openSession, writeSessionCookie } from '../sessions';
import { giveHandle } from '../world/paymentHandles';
import { type Decision, decide, listReviews } from '../world/reviews';
import { decideChange, type WorkflowKind } from '../world/selfServe';
import type { ForcedFailure, World } from '../world/world';
import { dropWorld, resetWorld } from '../world/worlds';
import { type Exchange, readText, sendJson } from './http';
import { listRemoteSwitches } from './remoteSwitches';
import { findVisitor } from './visitor';

/**
 * Nothing awaits the result, so a handler has to finish its work, and throw if it must, before it
 * returns.
 */
type Control = (exchange: Exchange, body: unknown) => unknown;

const controls: Record<string, Control> = {
  '/sandbox/addresses': ({ foreignUrl }) => ({ foreignUrl }),
  '/sandbox/scenario': ({ worldName }, body) => {
    const { scenario, startAt } = body as { scenario: ScenarioName; startAt?: string };
    // Checked before the reset, so that an unknown name leaves the present world as it was.
    if (!scenarioNames.includes(scenario)) throw new Error(`There is no scenario "${scenario}".`);
    resetWorld(worldName, scenario, startAt ? new Date(startAt) : undefined);
  },
  '/sandbox/end': ({ worldName }) => dropWorld(worldName),
  '/sandbox/session': (exchange, body) => openSessionFor(exchange, (body as DemoSignIn).email),
  '/sandbox/review': (exchange, body) => {
    const { world } = exchange;
    const merchant = findVisitor(exchange)?.merchant;
    if (!merchant) throw new Error('Nobody is signed in.');
    const { decision, change } = body as { decision: Decision; change?: WorkflowKind };
    // A named change is decided alone. Only a decision without one concerns the merchant as a
    // whole and goes on to giveHandle.
    if (change) return decideChange(merchant, change, { decision, now: world.now() });
    decide(merchant, decision, world.now());
    giveHandle(world, merchant);
  },
  '/sandbox/failures': ({ world }, body) => {
    // Without a number the failure counts once; all other fields pass through unchanged.
    const { times = 1, ...failure } = body as Omit<ForcedFailure, 'times'> & { times?: number };
    world.failures.push({ ...failure, times });
  },
  '/sandbox/hold': ({ world }, body) => {
    // The entry starts without letGo, and release passes over it until that is set.
    world.heldAnswers.push({ field: (body as { field: string }).field });
  },
  '/sandbox/release': ({ world }, body) => {
    const { field } = body as { field: string };
    const held = world.heldAnswers.find((answer) => answer.field === field && answer.letGo);
    if (!held?.letGo) throw new Error(`Nobody waits for "${field}".`);
    // Compared by identity, so another hold on the same field stays for a later release. Removal
    // comes before letGo, so nothing that it sets off finds this entry again.
    world.heldAnswers = world.heldAnswers.filter((answer) => answer !== held);
    held.letGo();
  },
  '/sandbox/device': ({ world }, body) => {
    // Merges: abilities that the body leaves out keep their answers. A null is stored too, and
    // answerForDevice sends it as an answer, since it asks only whether the key exists.
    Object.assign(world.deviceAnswers, body);
  },
  '/sandbox/remote-config': ({ world }, body) => {
    Object.assign(world.remoteConfig, body);
  },
  '/sandbox/state': (exchange) => {
    const { world } = exchange;
    const visitor = findVisitor(exchange);
    // Has to agree with the State type in desk.js, which is written by hand. The desk compares the
    // JSON of most parts with what it drew last, so a changing order would cause needless drawing.
    return {
      scenario: world.scenario,
      scenarios: scenarioChoices,
      people: Object.values(demoSignIns),
      signedIn: visitor && { email: visitor.user.email, shop: visitor.merchant.name.display },
      isUntouched: world.requests.length === 0,
      messages: world.messages,
      reviews: visitor ? listReviews(visitor.merchant) : [],
      deviceAnswers: world.deviceAnswers,
      switches: listRemoteSwitches(world),
    };
  },
  '/sandbox/received': ({ world }) => ({
    events: readCollected(world, 'segment').flatMap((body) => (body as { batch: unknown[] }).batch),
    errors: readCollected(world, 'errors'),
    collected: world.collected,
    requests: world.requests,
    messages: world.messages,
    pushTokens: world.pushTokens,
  }),
};

/** Signs someone in without the screens; answers what the app keeps about its user. */
function openSessionFor({ world, response }: Exchange, email: string) {
  const user = world.users.find((candidate) => candidate.email === email);
  // Someone with several memberships gets the first in the list, and with it that merchant and
  // role.
  const membership = world.memberships.find(({ userId }) => userId === user?.id);
  if (!user || !membership) throw new Error(`Nobody here has the address ${email}.`);
  const { merchantId } = membership;
  const merchant = world.merchants.find(({ id }) => id === merchantId);
  const isPaidOut = world.settlements.some((settlement) => settlement.merchantId === merchantId);
  // A complete session passes requireCompleteSession at once, without a second factor.
  const session = openSession(
    { world, response, session: undefined },
    { userId: user.id, source: 'EMAIL', isComplete: true },
  );
  // Keys whose value is undefined drop out of the JSON, so the app finds them missing rather than
  // empty.
  return {
    ORG_ID: user.organisationId,
    USER_ID: user.id,
    USER_NAME: user.name,
    USER_EMAIL: user.email,
    USER_PHONE_NUMBER: user.phone,
    USER_LOGIN_SOURCE: 'EMAIL',
    MERCHANT_ID: merchantId,
    USER_ROLE: membership.role,
    // A merchant with a payment handle has already seen its introduction.
    PAYMENT_HANDLE_ONBOARDING_INITITATED: merchant?.paymentHandle ? 'true' : undefined,
    // A shop that receives settlements has already seen the introductions to its lists.
    PAYMENT_LIST_ONBOARDING: isPaidOut ? 'false' : undefined,
    EMPTY_SETTLEMENTS_SCREEN_COUNT: isPaidOut ? '1' : undefined,
    COUNTRY_CODE_SELECTED: getCountry(user.organisationId),
    KST_COOKIE: JSON.stringify([
      { value: writeSessionCookie(session), expires: session.expiresAt.toUTCString() },
    ]),
  };
}

/**
 * The name is what follows "/collect/" in the path, so "segment" finds what was sent to
 * "/collect/segment".
 */
function readCollected({ collected }: World, wanted: string) {
  return collected.filter(({ collector }) => collector === wanted).map(({ body }) => body);
}

/** Pages of other sites can reach a loopback address too, some even under a name of their own. */
function comesFromSandbox({ request, url }: Exchange) {
  const { origin } = request.headers;
  // Requests without an Origin header pass if the host fits; one that has the header must match
  // scheme, host and port.
  return ['localhost', '127.0.0.1'].includes(url.hostname) && (!origin || origin === url.origin);
}

export async function control(exchange: Exchange) {
  const { request, response, url } = exchange;
  const run = controls[url.pathname];
  if (!run) return sendJson(response, { error: 'There is no such control.' }, 404);
  // Stands before the body is read, so a refused request changes nothing.
  if (!comesFromSandbox(exchange)) {
    return sendJson(response, { error: 'Only the sandbox itself may do this.' }, 403);
  }
  try {
    const text = await readText(request);
    // An empty body counts as {}, and so does a handler's missing result, because the desk parses
    // every answer as JSON.
    sendJson(response, run(exchange, text ? JSON.parse(text) : {}) ?? {});
  } catch (error) {
    sendJson(response, { error: error instanceof Error ? error.message : String(error) }, 400);
  }
}
