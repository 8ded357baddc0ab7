import type { IncomingMessage, ServerResponse } from 'node:http';
import type { World } from '../world/world';

/** One HTTP request, with the world of the browser that sent it. */
export type Exchange = {
  request: IncomingMessage;
  response: ServerResponse;
  url: URL;
  worldName: string;
  world: World;
  /** Where the pages of another origin are. */
  foreignUrl: string;
};

const LARGEST_BODY = 1024 * 1024;

/** For cookies that count more than the jar's. A phone's app sends them as `cookie`, a page can't. */
export const BROUGHT_COOKIES = 'x-cookie';

export function readCookie(request: IncomingMessage, name: string): string | undefined {
  const cookies = [request.headers[BROUGHT_COOKIES], request.headers.cookie].join(';').split(';');
  const cookie = cookies.map((pair) => pair.trim()).find((pair) => pair.startsWith(`${name}=`));
  return cookie?.slice(name.length + 1);
}

export async function readText(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size > LARGEST_BODY) throw new Error('The request body is too large.');
    chunks.push(chunk);
  }
  return Buffer.concat(chunks).toString('utf8');
}

export function sendJson(response: ServerResponse, body: unknown, status = 200) {
  response.writeHead(status, { 'Content-Type': 'application/json', 'Cache-Control': 'no-store' });
  response.end(JSON.stringify(body));
}

export function sendHtml(response: ServerResponse, html: string) {
  response.writeHead(200, {
    'Content-Type': 'text/html; charset=utf-8',
    'Cache-Control': 'no-store',
  });
  response.end(html);
}
