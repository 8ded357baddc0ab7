/*
 * Answers for the configuration module with values that pass through three stages: defaults set by
 * the app, values fetched from the sandbox, and active ones. Each method returns its result along
 * with fresh constants, so the app's side sees the change at once.
 */
import { sandboxAddress } from '../../scripts/sandboxSettings.mjs';
import type { SandboxWorld } from './sandboxWorld';
import type { TurboAnswers } from './turboModules';

type Value = { value: unknown; source: 'default' | 'remote' };

const withSource = (values: object, source: Value['source']) =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, { value, source }]));

/** The native half of Firebase's remote configuration. The sandbox serves the values. */
export function createRemoteConfig({ send }: SandboxWorld): TurboAnswers[string] {
  let defaults: Record<string, Value> = {};
  let fetched: Record<string, Value> = {};
  let active: Record<string, Value> = {};

  const answer = (result: unknown = null) => ({
    result,
    constants: {
      values: { ...defaults, ...active },
      lastFetchTime: 0,
      lastFetchStatus: 'success',
      fetchTimeout: 60,
      minimumFetchInterval: 0,
    },
  });

  return {
    getConstants: () => answer().constants,
    setConfigSettings: () => answer(),
    setDefaults(_app, values: object) {
      defaults = withSource(values, 'default');
      return answer();
    },
    async fetch() {
      const response = await send(`${sandboxAddress}/remote-config`, {});
      fetched = withSource(await response.json(), 'remote');
      return answer();
    },
    // Fetched values count only from here on: with a default of 1 and a remote 2, the constants
    // say 1 after `fetch` and 2 after `activate`. Keys that the sandbox lacks keep their defaults.
    activate() {
      active = fetched;
      return answer(true);
    },
  };
}
