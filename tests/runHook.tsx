import { ApolloClient, ApolloLink } from '@apollo/client';
import type { ApolloCache } from '@apollo/client/cache';
import { ApolloProvider } from '@apollo/client/react';
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { NEVER } from 'rxjs';
import { vi } from 'vitest';
import { UserRoleProvider } from '#/core/gates/UserRoleProvider';

const ignore = () => {};

/** All that React needs of a page to run a component that draws nothing. */
function stubPage() {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  vi.stubGlobal('window', { HTMLIFrameElement: class {} });
  return {
    nodeType: 1,
    tagName: 'DIV',
    ownerDocument: { addEventListener: ignore },
    addEventListener: ignore,
  } as unknown as HTMLElement;
}

/**
 * Runs a hook on this cache, without a server, and collects its results, one for each time that
 * React drew it. Changes go through `change`, which returns once React has followed them.
 */
export async function runHook<Result>(hook: () => Result, cache: ApolloCache) {
  const client = new ApolloClient({
    cache,
    link: new ApolloLink(() => NEVER),
    devtools: { enabled: false },
  });
  const results: Result[] = [];
  function Probe() {
    results.push(hook());
    return null;
  }
  const root = createRoot(stubPage());
  const change = (work: () => void) => act(async () => work());
  const app = (
    <ApolloProvider client={client}>
      <UserRoleProvider>
        <Probe />
      </UserRoleProvider>
    </ApolloProvider>
  );
  await change(() => root.render(app));
  return { results, change };
}
