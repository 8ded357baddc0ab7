// npm run android, npm run ios: the app in an emulator, with the sandbox that npm start serves.
import { spawnSync } from 'node:child_process';
import { phoneSettings, sandboxAddress } from './sandboxSettings.mjs';
import { ensurePackages, root } from './setUp.mjs';

await ensurePackages();
const [, , os] = process.argv;
const run = (command, ...options) =>
  spawnSync(command, options, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...phoneSettings },
  }).status ?? 1;

// Android's emulator is a computer of its own, on which localhost must first lead to this one.
const port = `tcp:${new URL(sandboxAddress).port}`;
if (os === 'android' && run('adb', 'reverse', port, port) !== 0) {
  console.error('Start an emulator first, from the device manager of Android Studio.');
  process.exit(1);
}
process.exit(run('npx', 'expo', `run:${os}`));
