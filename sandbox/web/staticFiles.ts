import { readFile, stat } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { gzip, type ZlibOptions } from 'node:zlib';
import type { Exchange } from './http';

const MEDIA_TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.lottie': 'application/zip',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.woff2': 'font/woff2',
};

const COMPRESSIBLE = new Set(['.css', '.html', '.js', '.json', '.map', '.svg', '.ttf', '.wasm']);

/** The bundler puts a content hash into the names of files whose content never changes. */
const HASHED_NAME = /[.-][0-9a-f]{32}\./;

const gzipContent = promisify<Buffer, ZlibOptions, Buffer>(gzip);
const compress = (content: Buffer) => gzipContent(content, { level: 9 });

/** Gives `undefined` for an address with broken escapes, which is then answered as not found. */
function decodeAddress(address: string) {
  try {
    return decodeURIComponent(address);
  } catch {
    return undefined;
  }
}

/** Serves the folder's files below an address. */
export function createStaticFiles(folder: string, address = '') {
  const contents = new Map<string, Promise<Buffer>>();

  async function findFile(address: string) {
    const pathname = decodeAddress(address);
    if (pathname === undefined) return undefined;
    const file = path.join(folder, path.normalize(pathname));
    const isInside = file.startsWith(folder + path.sep);
    const details = isInside ? await stat(file).catch(() => undefined) : undefined;
    return details?.isFile() ? { file, version: details.mtimeMs } : undefined;
  }

  /** Reads and compresses each version of a file once. */
  function load(file: string, version: number, isCompressed: boolean) {
    const key = `${file} ${version} ${isCompressed}`;
    const content = contents.get(key) ?? readFile(file).then(isCompressed ? compress : undefined);
    contents.set(key, content);
    return content;
  }

  /** An address without a file ending is one of the app's own and gets its page. */
  return async function serveFile({ request, response, url }: Exchange) {
    const pathname = url.pathname.slice(address.length);
    const found =
      (await findFile(pathname)) ??
      (path.extname(pathname) ? undefined : await findFile('/index.html'));
    if (!found) {
      response.writeHead(404, { 'Content-Type': 'text/plain' }).end('There is no such file.');
      return;
    }
    const extension = path.extname(found.file);
    const acceptsGzip = request.headers['accept-encoding']?.includes('gzip') ?? false;
    const isCompressed = acceptsGzip && COMPRESSIBLE.has(extension);
    const content = await load(found.file, found.version, isCompressed);
    response.writeHead(200, {
      'Content-Type': MEDIA_TYPES[extension] ?? 'application/octet-stream',
      'Content-Length': content.length,
      'Cache-Control': HASHED_NAME.test(found.file)
        ? 'public, max-age=31536000, immutable'
        : 'no-cache',
      Vary: 'Accept-Encoding',
      ...(isCompressed && { 'Content-Encoding': 'gzip' }),
    });
    response.end(content);
  };
}
