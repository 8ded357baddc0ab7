/*
 * Checks which requests reach the sandbox, which stay with Metro, and which are refused. The first
 * test sends real requests through two local servers, so that bodies and broken connections are
 * covered. The second calls the handler with made-up objects, because a request sent from here
 * would not carry another machine's address.
 */
import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, onTestFinished, test, vi } from 'vitest';
import { forwardToSandbox } from './forwardToSandbox';

async function serve(listener: RequestListener) {
  const server = createServer(listener);
  // Port 0 lets the system pick a free one, which is read back below.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  onTestFinished(() => void server.close());
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
}

test('the sandbox answers for its own paths, Metro for all others, and a lost answer stays lost', async () => {
  const sandbox = await serve((request, response) => {
    // Cuts the connection before any answer; other requests get their own body back, which proves
    // that it was forwarded.
    if (request.url === '/graphql/lost') response.destroy();
    else request.pipe(response);
  });
  const metro: RequestListener = (_request, response) => response.end('Metro');
  const url = await serve(forwardToSandbox({ url: sandbox, paths: ['/graphql'] })(metro));
  const ask = async (path: string) =>
    (await fetch(url + path, { method: 'POST', body: 'question' })).text();

  expect(await ask('/graphql?name=payments')).toBe('question');
  // The sandbox's path stands only in the query here, and only the pathname is compared.
  expect(await ask('/index.tsx.bundle?from=/graphql')).toBe('Metro');
  await expect(ask('/graphql/lost')).rejects.toThrow('fetch failed');
});

test('other machines reach the app, and not the desk', () => {
  const answerByMetro = vi.fn();
  const handle = forwardToSandbox({ url: 'http://sandbox', paths: ['/sandbox'] })(answerByMetro);
  const response = { writeHead: vi.fn().mockReturnThis(), end: vi.fn() };
  const ask = (url: string) => handle({ url, socket: { remoteAddress: '192.168.1.7' } }, response);

  ask('/index.tsx.bundle');
  expect(answerByMetro).toHaveBeenCalledOnce();
  // Parsing the URL turns this into /sandbox/state before the prefixes are compared, so the detour
  // doesn't get past the desk's check.
  ask('/x/../sandbox/state');
  expect(response.writeHead).toHaveBeenCalledWith(403);
  expect(answerByMetro).toHaveBeenCalledOnce();
});
