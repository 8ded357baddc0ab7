import { randomUUID } from 'node:crypto';
import { sandboxAddress } from '../../scripts/sandboxSettings.mjs';

/** A phone's own world in the sandbox. */
export function openWorld(sandboxUrl: string) {
  const worldCookie = `sandbox_world=${randomUUID()}`;

  /** Takes the addresses that the app was built with. No other ones are reached. */
  function send(url: string, { headers, ...request }: RequestInit) {
    if (!url.startsWith(sandboxAddress)) throw new Error(`${url} is out of reach.`);
    const allHeaders = new Headers(headers);
    allHeaders.set('cookie', [allHeaders.get('cookie'), worldCookie].filter(Boolean).join('; '));
    return fetch(url.replace(sandboxAddress, sandboxUrl), { ...request, headers: allHeaders });
  }

  /** Calls what the sandbox offers to people and tests. */
  async function control<Answer>(name: string, data: object = {}): Promise<Answer> {
    const url = `${sandboxAddress}/sandbox/${name}`;
    const response = await send(url, { method: 'POST', body: JSON.stringify(data) });
    return response.json();
  }

  return { send, control };
}

export type SandboxWorld = ReturnType<typeof openWorld>;
