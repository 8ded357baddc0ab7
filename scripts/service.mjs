// What `npm start` and `npm run dev` have in common: where people find the app, and its sandbox.
import { connect } from 'node:net';
import { sandboxPort } from './sandboxSettings.mjs';
import { stopWith } from './setUp.mjs';

/** Whether anybody listens at a port. */
export function isTaken(port) {
  return new Promise((resolve) => {
    const socket = connect({ port, host: 'localhost' });
    socket.on('error', () => resolve(false));
    socket.on('connect', () => {
      socket.destroy();
      resolve(true);
    });
  });
}

export async function choosePort() {
  if (await isTaken(sandboxPort)) {
    stopWith(`Port ${sandboxPort} is taken. Name another one, such as PORT=${sandboxPort + 1}.`);
  }
  return sandboxPort;
}

export async function startSandbox(options) {
  const { tsImport } = await import('tsx/esm/api');
  const sandbox = await tsImport('../sandbox/server.ts', import.meta.url);
  return sandbox.startSandbox(options);
}

export function introduce(port) {
  console.log(
    `
Open http://localhost:${port}/sandbox
There is the app on a phone; beside it, one press signs anybody in, and all that is behind the app.
The app alone is at http://localhost:${port}. Ctrl+C ends it.`,
  );
}
