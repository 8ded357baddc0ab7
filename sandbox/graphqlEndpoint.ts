/*
 * Answers GraphQL requests: each exchange becomes a visit, the schema runs with that visit as its
 * context, and a plugin then applies the answer changes gathered in it. Yoga and the schema are
 * built once per handler, while the visit is new for each request, so no changes leak into the
 * next answer.
 */
import { createYoga, type Plugin } from 'graphql-yoga';
import { rewriteAnswer } from './alteredAnswers';
import { KESTRANE } from './scenarios/organisations';
import { createSandboxSchema } from './schema';
import { findSession } from './sessions';
import type { Visit } from './visit';
import { BROUGHT_COOKIES, type Exchange } from './web/http';
import { LARGEST_FILE } from './world/files';

/**
 * Node gives header names in lower case, so the pattern needs no flag for case.
 */
const APP_HEADERS = /^x-(org-id|dashboard-.*|app-mode|kestrane-app)$/;
/** A request carries a file of at most this size, and the form around it. */
const LARGEST_REQUEST = LARGEST_FILE + 64 * 1024;

/**
 * The session is dropped when its user belongs to another organisation than the one asked for, so
 * such a visit counts as signed out.
 */
function openVisit(exchange: Exchange): Omit<Visit, 'params'> {
  const { request, response, url, world } = exchange;
  // Node would otherwise send the machine's time, which can differ from the world's clock.
  response.setHeader('Date', world.now().toUTCString());
  const session = findSession(exchange);
  const organisationId = request.headers['x-org-id']?.toString() ?? KESTRANE;
  const user = world.users.find(({ id }) => id === session?.userId);
  const headers = Object.entries(request.headers).filter(([name]) => APP_HEADERS.test(name));
  return {
    world,
    organisationId,
    session: user?.organisationId === organisationId ? session : undefined,
    csrfToken: request.headers['x-csrf-token']?.toString(),
    headers: Object.fromEntries(headers.map(([name, value]) => [name, String(value)])),
    response,
    answerChanges: [],
    origin: url.origin,
  };
}

const answerRewriter: Plugin<object, Omit<Visit, 'params'>> = {
  async onResponse({ request, response, serverContext, setResponse }) {
    // The jar keeps what is answered to its own cookies alone.
    if (request.headers.has(BROUGHT_COOKIES)) serverContext.response.removeHeader('Set-Cookie');
    // Read only once there is a response. With no changes it goes out as it is, without being
    // parsed.
    const changes = serverContext.answerChanges;
    if (changes.length > 0) setResponse(await rewriteAnswer(response, changes));
  },
};

export function createGraphqlHandler() {
  const yoga = createYoga<Omit<Visit, 'params'>>({
    plugins: [answerRewriter],
    schema: createSandboxSchema(),
    landingPage: false,
    graphiql: false,
    maxRequestBodySize: LARGEST_REQUEST,
  });
  return async (exchange: Exchange) => {
    await yoga(exchange.request, exchange.response, openVisit(exchange));
  };
}
