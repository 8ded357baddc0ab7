// npm run dev: Expo's own server, whose changes show at once, with the sandbox behind it.
import { spawn } from 'node:child_process';
import path from 'node:path';
import { sandboxSettings } from './sandboxSettings.mjs';
import { ensurePackages, root } from './setUp.mjs';

ensurePackages();
const { tsImport } = await import('tsx/esm/api');
const { startSandbox } = await tsImport('../sandbox/server.ts', import.meta.url);
const { url, paths } = await startSandbox();

const port = process.env.PORT ?? '4100';
console.log(`The desk: http://localhost:${port}/sandbox`);

const expo = spawn(
  process.execPath,
  [path.join(root, 'node_modules/expo/bin/cli'), 'start', '--port', port, ...process.argv.slice(2)],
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
expo.on('exit', (code) => process.exit(code ?? 0));
process.on('SIGTERM', () => expo.kill());
