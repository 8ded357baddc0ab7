import path from 'node:path';
import type { Exchange } from './http';
import { createStaticFiles } from './staticFiles';

const serveDeskFile = createStaticFiles(path.resolve(__dirname, 'desk'));

/** Where a person sets what tests set through the control calls, beside the app itself. */
export function serveDesk(exchange: Exchange) {
  const pathname = exchange.url.pathname.slice('/sandbox'.length);
  const isPage = pathname === '' || pathname === '/';
  return serveDeskFile({
    ...exchange,
    url: new URL(isPage ? '/desk.html' : pathname, exchange.url),
  });
}
