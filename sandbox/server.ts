import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { sandboxSettings } from '../scripts/sandboxSettings.mjs';
import { createGraphqlHandler } from './graphqlEndpoint';
import {
  answerForDevice,
  collect,
  forgetSessionCookie,
  serveRemoteConfig,
} from './web/appServices';
import { serveCaptcha } from './web/captchaPage';
import { payInCheckout, serveCheckout } from './web/checkoutPage';
import { companyPagePaths, serveCompanyPage, serveForeignPage } from './web/companyPages';
import { control } from './web/controls';
import { serveEmailLink } from './web/emailLinkPage';
import { HANDLE_PAGES_PATH, serveHandlePage } from './web/handlePage';
import { type Exchange, readCookie } from './web/http';
import { ONBOARDING_SITE_PATH, serveOnboardingSite } from './web/onboardingSite';
import { PAPERS_PATH, servePaper } from './web/papers';
import { serveQrCode } from './web/qrCodePicture';
import { createStaticFiles } from './web/staticFiles';
import { serveVideo, VIDEOS_PATH } from './web/videoPage';
import { EMAIL_LINKS_PATH } from './world/loginEmail';
import { LOGOS_PATH } from './world/logos';
import { QR_CODES_PATH } from './world/qrCodes';
import { getWorld, PERSONS_WORLD } from './world/worlds';

const WORLD_COOKIE = 'sandbox_world';

type Handler = (exchange: Exchange) => unknown;

/** The sandbox's desk, on which people set what tests set through the control calls. */
const serveDesk = createStaticFiles(path.resolve(__dirname, 'web/desk'), '/sandbox');

/** The desk's own files are read, whatever does something is posted. */
const isControl = ({ request }: Exchange) => request.method === 'POST';

function createRoutes(webFolder: string): [pathPrefix: string, handle: Handler][] {
  return [
    ['/graphql', createGraphqlHandler()],
    ['/remote-config', serveRemoteConfig],
    ['/collect/', collect],
    ['/device/', answerForDevice],
    ['/session/expire', forgetSessionCookie],
    [sandboxSettings.EXPO_PUBLIC_INVISIBLE_CAPTCHA_DOMAIN_URL, serveCaptcha],
    ['/checkout/pay', payInCheckout],
    ['/checkout', serveCheckout],
    ['/sandbox', (exchange) => (isControl(exchange) ? control(exchange) : serveDesk(exchange))],
    [PAPERS_PATH, servePaper],
    [EMAIL_LINKS_PATH, serveEmailLink],
    [ONBOARDING_SITE_PATH, serveOnboardingSite],
    [HANDLE_PAGES_PATH, serveHandlePage],
    [QR_CODES_PATH, serveQrCode],
    [LOGOS_PATH, createStaticFiles(path.resolve(__dirname, 'web/logos'), LOGOS_PATH)],
    [VIDEOS_PATH, serveVideo],
    ...companyPagePaths.map((pagePath): [string, Handler] => [pagePath, serveCompanyPage]),
    ['/', createStaticFiles(webFolder)],
  ];
}

function openExchange(
  request: IncomingMessage,
  response: ServerResponse,
  foreignPort: number,
): Exchange {
  const worldName = readCookie(request, WORLD_COOKIE) ?? PERSONS_WORLD;
  const url = new URL(request.url ?? '/', `http://${request.headers.host}`);
  // Browsers share cookies between the ports of one host, so the second origin needs another host
  // name.
  const foreignHost = url.hostname === 'localhost' ? '127.0.0.1' : 'localhost';
  const foreignUrl = `http://${foreignHost}:${foreignPort}`;
  return { request, response, url, worldName, world: getWorld(worldName), foreignUrl };
}

function listen(server: Server, port: number): Promise<number> {
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    // The control calls can change everything, so only this machine may reach the server.
    server.listen(port, '127.0.0.1', () => resolve((server.address() as AddressInfo).port));
  });
}

export type Sandbox = {
  url: string;
  /** What the sandbox answers itself; all other paths are the app's. */
  paths: string[];
  close: () => void;
};

/** Port 0 takes a free one. */
export async function startSandbox({
  port = 0,
  webFolder = path.resolve(__dirname, '../.build/web'),
} = {}): Promise<Sandbox> {
  const routes = createRoutes(webFolder);
  const foreignServer = createServer((_request, response) => serveForeignPage(response));
  const foreignPort = await listen(foreignServer, 0);

  const server = createServer(async (request, response) => {
    try {
      const exchange = openExchange(request, response, foreignPort);
      const route = routes.find(([prefix]) => exchange.url.pathname.startsWith(prefix));
      await route?.[1](exchange);
    } catch (error) {
      console.error(error);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    }
  });
  // A busy test may use a connection again just as the usual five seconds end: to the app,
  // the phone would seem offline.
  server.keepAliveTimeout = 120_000;
  const url = `http://localhost:${await listen(server, port)}`;

  const close = () => {
    for (const each of [server, foreignServer]) {
      each.close();
      each.closeAllConnections();
    }
  };
  const paths = routes.map(([prefix]) => prefix).filter((prefix) => prefix !== '/');
  return { url, paths, close };
}
