// npm run dev: Expo's own server, by which changes show at once, with the sandbox behind it.
import { setTimeout } from 'node:timers/promises';
import { startProgram } from './programs.mjs';
import { sandboxSettings } from './sandboxSettings.mjs';
import { choosePort, introduce, isTaken, startSandbox } from './service.mjs';
import { ensurePackages, expo, root } from './setUp.mjs';

const port = await choosePort();
await ensurePackages();
/**
 * The sandbox starts first because its url and paths are handed to Expo's server through the
 * environment.
 */
const { url, paths } = await startSandbox();

const server = startProgram(
  process.execPath,
  [expo, 'start', '--dev-client', '--scheme', 'tolvane', '--port', port, ...process.argv.slice(2)],
  {
    cwd: root,
    stdio: 'inherit',
    env: {
      ...process.env,
      ...sandboxSettings,
      SANDBOX: JSON.stringify({ url, paths }),
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
    },
  },
);
// Ends this script along with the server, and so also the wait below if the server stops early. A
// server killed by a signal has no code and counts as 0.
server.on('exit', (code) => process.exit(code ?? 0));

while (!(await isTaken(port))) await setTimeout(100);
introduce(port);
