/*
 * Checks that a refused keepalive request is followed by an ordinary one with the same body.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { postBeyondPage } from './postBeyondPage';

afterEach(() => vi.unstubAllGlobals());

test('where nothing more may outlive the page, it is sent as an ordinary request', async () => {
  const arrived: unknown[] = [];
  vi.stubGlobal('fetch', async (_address: string, { body, keepalive }: RequestInit) => {
    // Browsers reject with this kind of error when the keepalive limit is exceeded.
    if (keepalive) throw new TypeError('Failed to fetch');
    arrived.push(body);
    return new Response('{}');
  });
  await postBeyondPage('/errors', 'a report');
  expect(arrived).toEqual(['a report']);
});
