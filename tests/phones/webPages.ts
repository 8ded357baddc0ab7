import type { View } from './fabric';
import { writeCookies } from './network';
import type { Os } from './packageSources';
import type { SandboxWorld } from './sandboxWorld';
import type { createScreen } from './screen';

type Source = { uri: string; headers?: { name: string; value: string }[] };

type WebPagesOptions = {
  os: Os;
  world: SandboxWorld;
  /** The app's jar. */
  cookies: Map<string, string>;
  screen: ReturnType<typeof createScreen>;
};

const isWebPage = ({ viewName }: View) => viewName === 'RNCWebView';

/** The web pages inside the app, with the cookies that a phone gives them. */
export function createWebPages({ os, world, cookies, screen }: WebPagesOptions) {
  /** An iPhone's web pages have a jar of their own, which outlives them. */
  const keptByPages = new Map<string, string>();

  function openJar({ sharedCookiesEnabled, incognito }: View['props']) {
    if (os === 'android') {
      if (incognito) cookies.clear();
      return cookies;
    }
    const jar = incognito ? new Map<string, string>() : keptByPages;
    if (sharedCookiesEnabled) for (const [name, value] of cookies) jar.set(name, value);
    return jar;
  }

  async function load(uri: string, headers: Record<string, string>) {
    const response = await world.send(uri, { headers });
    return response.text();
  }

  return {
    keptByPages,
    hasWebPage: () => screen.find(isWebPage) !== undefined,

    /** What the web page says that the app shows, loaded with the headers that the app gives it. */
    async readWebPage() {
      const { props } = await screen.waitFor('A web page', isWebPage);
      const { uri, headers = [] } = props.newSource as Source;
      return load(uri, Object.fromEntries(headers.map(({ name, value }) => [name, value])));
    },

    /** What it says once a link in it has led back to it: the app's headers are gone by then. */
    async readWebPageAgain() {
      const { props } = await screen.waitFor('A web page', isWebPage);
      return load((props.newSource as Source).uri, { cookie: writeCookies(openJar(props)) });
    },

    /** Opens a page outside the app, with the cookies that the app's jar holds at this moment. */
    takeSession() {
      const cookie = writeCookies(cookies);
      return (uri: string) => load(uri, { cookie });
    },
  };
}
