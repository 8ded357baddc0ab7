import type { TestProject } from 'vitest/node';
import { buildPhones } from '../../scripts/buildPhones.mjs';
import { startSandboxProcess } from '../sandboxProcess';

/** Builds both phones' bundles and starts one sandbox; every phone has a world of its own in it. */
export default async function startPhones({ provide }: TestProject) {
  const sandbox = await startSandboxProcess(await buildPhones());
  provide('sandboxUrl', sandbox.url);
  return sandbox.stop;
}
