import { spawn } from 'node:child_process';
import path from 'node:path';
import { createInterface } from 'node:readline';

/** Starts a sandbox of its own for a built app, on a free port. */
export async function startSandboxProcess(webFolder: string) {
  const sandbox = spawn(
    process.execPath,
    ['--import', 'tsx', 'sandbox/main.ts', '--port', '0', '--web', webFolder],
    { cwd: path.resolve(__dirname, '..'), stdio: ['ignore', 'pipe', 'inherit'] },
  );
  const lines = createInterface({ input: sandbox.stdout });
  const url = await new Promise<string>((resolve, reject) => {
    lines.on('line', (line) => {
      const address = line.match(/http:\S+/)?.[0];
      if (address) resolve(address);
    });
    sandbox.once('exit', () => reject(new Error('The sandbox did not start.')));
  });
  // Looking up the name `localhost` may wait seconds for a name server that doesn't know it either.
  return { url: url.replace('localhost', '127.0.0.1'), stop: () => sandbox.kill() };
}
