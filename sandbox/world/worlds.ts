import { createScenario, type ScenarioName } from '../scenarios/scenarios';
import { createWorld, type World } from './world';

const DEFAULT_SCENARIO: ScenarioName = 'everyday';
const worlds = new Map<string, World>();

/** Starts the world afresh; with a date, its clock begins there. */
export function resetWorld(name: string, scenario: ScenarioName, startAt?: Date): World {
  const headStart = startAt ? startAt.getTime() - Date.now() : 0;
  const now = () => new Date(Date.now() + headStart);
  const world = createWorld(scenario, createScenario(scenario, now()), now);
  worlds.set(name, world);
  return world;
}

export function getWorld(name: string): World {
  return worlds.get(name) ?? resetWorld(name, DEFAULT_SCENARIO);
}

export function dropWorld(name: string) {
  worlds.delete(name);
}
