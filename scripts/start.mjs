// npm start: installs, builds and serves the app together with its sandbox.
import { choosePort, introduce, startSandbox } from './service.mjs';
import { ensurePackages } from './setUp.mjs';

const port = await choosePort();
await ensurePackages();
const { buildWeb } = await import('./buildWeb.mjs');
await buildWeb();
await startSandbox({ port });
introduce(port);
