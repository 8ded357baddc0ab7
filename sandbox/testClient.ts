/*
 * Runs one sandbox per test file and gives each test a small HTTP client with cookies and headers
 * of its own. GraphQL requests go through ask, which stores the cookies and the CSRF token of each
 * answer and sends them with the next one. Page and control requests send the same cookies, among
 * them the random world name, so they reach the same world, but they store nothing.
 */
import type { TadaDocumentNode } from 'gql.tada';
import { print } from 'graphql';
import { beforeAll, beforeEach } from 'vitest';
import { LOGIN_EMAIL_MUTATION } from '#/features/auth/signInDocuments';
import type { DemoSignIn } from './demoSignIns';
import { isFile } from './scalars';
import { type Sandbox, startSandbox } from './server';

type Answer<Data> = {
  data: Data | null;
  errors?: { message: string; extensions?: Record<string, unknown> }[];
};

/** A file travels beside the operation, which says where it belongs. */
function createBody(query: string, variables: object = {}) {
  const operation = JSON.stringify({ query, variables });
  // Only the top level of the variables is searched for files.
  const files = Object.entries(variables).filter(([, value]) => isFile(value));
  if (files.length === 0) return new Blob([operation], { type: 'application/json' });
  const body = new FormData();
  // GraphQL multipart requests need the operation first, then the map, then the files. For a file
  // in the variable logo, the map is {"logo":["variables.logo"]}.
  body.append('operations', operation);
  body.append(
    'map',
    JSON.stringify(Object.fromEntries(files.map(([name]) => [name, [`variables.${name}`]]))),
  );
  for (const [name, file] of files) body.append(name, file);
  return body;
}

/** Speaks to a sandbox as the app does, with a cookie jar and the session's headers. */
function createTestClient(sandboxUrl: string) {
  const cookies = new Map<string, string>([['sandbox_world', crypto.randomUUID()]]);
  const headers: Record<string, string> = {};
  const writeCookies = () => [...cookies].map(([name, value]) => `${name}=${value}`).join('; ');

  async function ask<Data, Variables>(
    document: TadaDocumentNode<Data, Variables>,
    variables?: Variables,
  ): Promise<Answer<Data>> {
    const response = await fetch(`${sandboxUrl}/graphql`, {
      method: 'POST',
      headers: { ...headers, cookie: writeCookies() },
      body: createBody(print(document), variables ?? undefined),
    });
    for (const line of response.headers.getSetCookie()) {
      // From "kst_session=abc; Path=/" this takes kst_session and abc. The server clears a cookie
      // by sending an empty value, so that removes the entry.
      const [name = '', value = ''] = line.split(';', 1)[0]?.split('=') ?? [];
      if (value) cookies.set(name, value);
      else cookies.delete(name);
    }
    const csrfToken = response.headers.get('x-csrf-token');
    // An answer without a token leaves the earlier one in place.
    if (csrfToken) headers['x-csrf-token'] = csrfToken;
    return response.json() as Promise<Answer<Data>>;
  }

  return {
    headers,
    ask,
    async signIn({ email, password }: Pick<DemoSignIn, 'email' | 'password'>) {
      const { data } = await ask(LOGIN_EMAIL_MUTATION, { email, password });
      // A user with a second factor passes here too, with a session that is not complete.
      if (data?.loginEmail.__typename !== 'AuthUser') throw new Error('The sign-in was refused.');
      headers['x-dashboard-merchant-id'] = data.loginEmail.user.merchants[0]?.id ?? '';
      return data.loginEmail.user;
    },
    /** Opens one of the sandbox's pages, or sends its form. */
    async openPage(address: string, form?: Record<string, string>) {
      const response = await fetch(new URL(address, sandboxUrl), {
        method: form ? 'POST' : 'GET',
        headers: { cookie: writeCookies() },
        body: form && new URLSearchParams(form),
      });
      return response.text();
    },
    async control<Result>(name: string, body: unknown = {}): Promise<Result> {
      // Has to be a POST, since a GET under /sandbox is answered with the desk's files.
      const response = await fetch(`${sandboxUrl}/sandbox/${name}`, {
        method: 'POST',
        headers: { cookie: writeCookies() },
        body: JSON.stringify(body),
      });
      return response.json() as Promise<Result>;
    },
    async readLastCode() {
      // Reaches control through this, so the method must be called on the client and not taken out
      // of it.
      const { messages } = await this.control<{ messages: { code: string | null }[] }>('received');
      return messages.filter(({ code }) => code).at(-1)?.code ?? '';
    },
  };
}

/** For a file of tests: a sandbox for all, and for each test a visitor with a world of its own. */
export function openTestClient() {
  let sandbox: Sandbox;
  // Test files hold on to this one object from the start, so it is filled anew before each test
  // and never replaced.
  const client = {} as ReturnType<typeof createTestClient>;
  beforeAll(async () => {
    sandbox = await startSandbox();
    // Vitest calls the returned function after the file's last test.
    return sandbox.close;
  });
  beforeEach(() => {
    Object.assign(client, createTestClient(sandbox.url));
  });
  return client;
}
