// npm run android, npm run ios: the app in an emulator, with the sandbox that npm start serves.
import { spawnSync } from 'node:child_process';
import { phoneSettings, sandboxAddress, sandboxPort } from './sandboxSettings.mjs';
import { isTaken } from './service.mjs';
import { ensurePackages, root, stopWith } from './setUp.mjs';

await ensurePackages();
const [, , os] = process.argv;
const run = (command, ...options) =>
  spawnSync(command, options, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...phoneSettings },
  }).status ?? 1;

if (!(await isTaken(sandboxPort))) {
  stopWith(
    `Nothing answers at ${sandboxAddress}. Leave "npm start" running in another terminal, with the same PORT as here.`,
  );
}
// Android's emulator is a computer of its own, on which localhost must first lead to this one.
if (os === 'android' && run('adb', 'reverse', `tcp:${sandboxPort}`, `tcp:${sandboxPort}`) !== 0) {
  stopWith(
    'Start an emulator first, from the device manager of Android Studio, and have its "platform-tools" on the PATH.',
  );
}
process.exit(run('npx', 'expo', `run:${os}`));
