import { spawn } from 'node:child_process';
import { cp, rm } from 'node:fs/promises';
import path from 'node:path';
import { createInterface } from 'node:readline';

const root = path.resolve(__dirname, '..');

/** Starts one sandbox for the whole run; every test has a world of its own in it. */
export default async function startSandbox() {
  const build = process.env.WEB_BUILD ?? path.join(root, '.build/web');
  // The run keeps its own copy, for the next build may replace the folder meanwhile.
  const webFolder = path.join(process.env.SCREEN_TEST_FOLDER ?? '', 'web');
  await cp(build, webFolder, { recursive: true });

  const sandbox = spawn(
    process.execPath,
    ['--import', 'tsx', 'sandbox/main.ts', '--port', '0', '--web', webFolder],
    { cwd: root, stdio: ['ignore', 'pipe', 'inherit'] },
  );
  const lines = createInterface({ input: sandbox.stdout });
  process.env.SANDBOX_URL = await new Promise<string>((resolve, reject) => {
    lines.on('line', (line) => {
      const url = line.match(/http:\S+/)?.[0];
      if (url) resolve(url);
    });
    sandbox.once('exit', () => reject(new Error('The sandbox did not start.')));
  });

  return async () => {
    sandbox.kill();
    await rm(webFolder, { recursive: true });
  };
}
