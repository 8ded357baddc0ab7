import { findSession } from '../sessions';
import { getRole } from '../visit';
import type { Exchange } from './http';

/** Where the files of merchants are. */
export const PAPERS_PATH = '/website/documents/';

/** Gives a file to the people of the merchant who uploaded it. */
export async function servePaper(exchange: Exchange) {
  const { response, url, world } = exchange;
  const session = findSession(exchange);
  const kept = world.files.get(url.pathname.slice(PAPERS_PATH.length));
  if (!kept || !session?.isComplete || !getRole(world, session.userId, kept.merchantId)) {
    response.writeHead(404).end();
    return;
  }
  response.writeHead(200, {
    'Content-Type': kept.file.type,
    'X-Content-Type-Options': 'nosniff',
  });
  response.end(Buffer.from(await kept.file.arrayBuffer()));
}
