import { createServer, type OutgoingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { vi } from 'vitest';

type ReceivedRequest = { path: string; headers: Record<string, string | undefined>; body: string };
type Answer = {
  body: unknown;
  status?: number;
  headers?: OutgoingHttpHeaders;
  /** Holds the answer back until this is settled. */
  after?: Promise<unknown>;
};

const NOTHING: Answer = { body: {}, status: 404 };

/**
 * A server on the page's own origin, for logic that talks to it. Import the module
 * under test only after this: addresses are fixed when modules load.
 */
export async function startPageServer() {
  const received: ReceivedRequest[] = [];
  const answers = new Map<string, Answer[]>();

  const server = createServer(async (request, response) => {
    const path = request.url ?? '';
    const headers = request.headers as ReceivedRequest['headers'];
    received.push({ path, headers, body: await text(request) });
    const waiting = answers.get(path) ?? [];
    const answer = (waiting.length > 1 ? waiting.shift() : waiting[0]) ?? NOTHING;
    await answer.after;
    response.writeHead(answer.status ?? 200, {
      'content-type': 'application/json',
      ...answer.headers,
    });
    response.end(JSON.stringify(answer.body));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const reload = vi.fn();
  vi.stubGlobal('location', { origin, reload });

  return {
    reload,
    /** Answers one path's calls in this order; the last answer holds from then on. */
    answer: (path: string, ...newAnswers: Answer[]) => answers.set(path, newAnswers),
    received: (path: string) => received.filter((request) => request.path === path),
    forget() {
      received.length = 0;
      answers.clear();
      reload.mockClear();
    },
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}
