// npm start: installs, builds and serves the app together with its sandbox server.
import { spawn } from 'node:child_process';
import { ensurePackages, root } from './setUp.mjs';

ensurePackages();
const { buildWeb } = await import('./buildWeb.mjs');

console.log('Building the app…');
await buildWeb();

const port = process.env.PORT ?? '4100';
const server = spawn(
  process.execPath,
  ['--import', 'tsx', 'sandbox/main.ts', '--port', port, '--introduce'],
  { cwd: root, stdio: 'inherit' },
);
server.on('exit', (code) => process.exit(code ?? 0));
process.on('SIGTERM', () => server.kill());
