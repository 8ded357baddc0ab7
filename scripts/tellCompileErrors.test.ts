/*
 * Sends a failed compile answer through `tellCompileErrors` and checks what reaches the response.
 * Only a web bundle requested as a script becomes a 200 with a script; other requests keep the 500
 * and its JSON.
 */
import type { RequestListener } from 'node:http';
import { expect, test, vi } from 'vitest';
import { tellCompileErrors } from './tellCompileErrors';

const PAGE_SCRIPT = '/index.tsx.bundle?platform=web';

const refuse: RequestListener = (_request, response) => {
  response.writeHead(500, { 'Content-Type': 'application/json' });
  response.end(JSON.stringify({ message: '\u001b[31mUnexpected token\u001b[39m' }));
};

test.each([
  [PAGE_SCRIPT, '*/*', 200, /\("Unexpected token","\/index.*"\)$/],
  [PAGE_SCRIPT, 'application/json', 500, /^{"message"/],
  ['/index.tsx.bundle?platform=ios', '*/*', 500, /^{"message"/],
])('who is told what doesn’t compile, and how: %s, %s', (url, accept, status, body) => {
  // The wrapper takes these two functions before it replaces them on the response, so the spies
  // see the final answer.
  const writeHead = vi.fn();
  const end = vi.fn();
  tellCompileErrors(refuse)({ url, headers: { accept } }, { writeHead, end });
  expect(writeHead).toHaveBeenCalledExactlyOnceWith(status, expect.anything());
  expect(end).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(body));
});
