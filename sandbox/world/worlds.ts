import { demoSignIns } from '../demoSignIns';
import { createScenario, type ScenarioName } from '../scenarios/scenarios';
import { PERSONS_REMOTE_CONFIG } from './remoteConfig';
import { createWorld, type World } from './world';

const DEFAULT_SCENARIO: ScenarioName = 'everyday';
/** The world of a person's browser; each test brings a name of its own. */
export const PERSONS_WORLD = 'default';
/**
 * What the device answers in a person's browser until the desk changes it; tests set all of it
 * themselves.
 */
const PERSONS_DEVICE = {
  biometryKind: 'device',
  biometricPrompt: true,
  googleSignIn: { email: demoSignIns.owner.email, idToken: 'sandbox' },
};

const worlds = new Map<string, World>();

/** Starts the world afresh; with a date, its clock begins there. */
export function resetWorld(name: string, scenario: ScenarioName, startAt?: Date): World {
  dropWorld(name);
  const headStart = startAt ? startAt.getTime() - Date.now() : 0;
  const now = () => new Date(Date.now() + headStart);
  const world = createWorld(scenario, createScenario(scenario, now()), now);
  if (name === PERSONS_WORLD) {
    world.deviceAnswers = { ...PERSONS_DEVICE };
    world.remoteConfig = { ...PERSONS_REMOTE_CONFIG };
  }
  worlds.set(name, world);
  return world;
}

export function getWorld(name: string): World {
  return worlds.get(name) ?? resetWorld(name, DEFAULT_SCENARIO);
}

/**
 * Answers that a test has held back are let go, so that no request waits for a world that is gone.
 */
export function dropWorld(name: string) {
  for (const { letGo } of worlds.get(name)?.heldAnswers ?? []) letGo?.();
  worlds.delete(name);
}
