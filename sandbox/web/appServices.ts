import { expireSessionCookie } from '../sessions';
import { type Exchange, readText, sendJson } from './http';

export function serveRemoteConfig({ response, world }: Exchange) {
  sendJson(response, world.remoteConfig);
}

/** Keeps whatever the app sends to the analytics and crash services, for tests to read. */
export async function collect({ request, response, url, world }: Exchange) {
  const text = await readText(request);
  world.collected.push({
    collector: url.pathname.slice('/collect/'.length),
    body: parseBody(text),
  });
  sendJson(response, {});
}

function parseBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Answers for an ability that a browser lacks; nothing set means that the device lacks it too. */
export function answerForDevice({ response, url, world }: Exchange) {
  const ability = url.pathname.slice('/device/'.length);
  if (ability in world.deviceAnswers) sendJson(response, world.deviceAnswers[ability]);
  else response.writeHead(204).end();
}

/** For the app's own cookie jar: a script can't delete an HttpOnly cookie. */
export function forgetSessionCookie({ response }: Exchange) {
  expireSessionCookie(response);
  sendJson(response, {});
}
