import type { Sandbox } from './screenTest';

/** The last screen that opened. Poll for it: events leave in bursts. */
export async function readScreen(sandbox: Sandbox) {
  const { events } = await sandbox.received();
  return events.filter(({ objectName }) => objectName === 'Screen').at(-1)?.screen;
}
