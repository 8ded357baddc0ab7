import { cp, rm } from 'node:fs/promises';
import path from 'node:path';
import { startSandboxProcess } from './sandboxProcess';

/**
 * Builds the app, unless its last build is up to date, and starts one sandbox for the whole run.
 * Every test has a world of its own in it.
 */
export default async function startSandbox() {
  const { buildWeb } = await import('../scripts/buildWeb.mjs');
  const build = process.env.WEB_BUILD ?? (await buildWeb());
  // The run keeps its own copy, for the next build may replace the folder meanwhile.
  const webFolder = path.join(process.env.SCREEN_TEST_FOLDER ?? '', 'web');
  await cp(build, webFolder, { recursive: true });

  const sandbox = await startSandboxProcess(webFolder);
  process.env.SANDBOX_URL = sandbox.url;

  return async () => {
    sandbox.stop();
    await rm(webFolder, { recursive: true });
  };
}
