/*
 * Builds Expo's modules from the Kotlin and Swift sources of the installed packages. Their text is
 * read once on loading; createExpoModule then finds a module's members by pattern and fills them
 * with empty answers.
 */
import { readFileSync } from 'node:fs';
import { type Os, packageSources } from './packageSources';

const MODULE_NAME = /(?:\bName\(|moduleName = )"(\w+)"/;
/**
 * `AsyncFunction("reload")` gives the kind `AsyncFunction` and the name `reload`.
 */
const MEMBER = /\b(AsyncFunction|Function|Constant|Class)\(\s*"?(\w+)/g;

type Listener = { event: string; handle: (...args: unknown[]) => void };

/** What Expo's modules are made of. */
export class EventEmitter {
  private listeners: Listener[] = [];

  addListener(event: string, handle: Listener['handle']) {
    const listener = { event, handle };
    this.listeners.push(listener);
    return {
      remove: () => {
        // Makes a new list, so a listener removed during `emit` doesn't disturb the loop over the
        // old one.
        this.listeners = this.listeners.filter((each) => each !== listener);
      },
    };
  }

  emit(event: string, ...args: unknown[]) {
    for (const listener of this.listeners) if (listener.event === event) listener.handle(...args);
  }
}

const sources = packageSources.flatMap((file) => {
  if (!/\.(kt|swift)$/.test(file)) return [];
  const text = readFileSync(file, 'utf8');
  const name = text.match(MODULE_NAME)?.[1];
  return name ? [{ file, text, name }] : [];
});

/** What functions answer and constants hold, by module and name. */
export type ExpoAnswers = Record<string, Record<string, unknown>>;

/** A module with all its members; nothing when no package brings it, as on a phone. */
export function createExpoModule(os: Os, module: string, answers: ExpoAnswers) {
  const texts = sources.filter(({ file, name }) => name === module && file.includes(`/${os}/`));
  if (texts.length === 0) return undefined;
  const members = texts.flatMap(({ text }) => [...text.matchAll(MEMBER)]);
  const functions = members.map(([, kind, name = '']) => {
    if (kind === 'AsyncFunction') return [name, async () => null];
    return [name, kind === 'Function' ? () => undefined : null];
  });
  // The given answers come last and replace the empty ones of the same name.
  return Object.assign(new EventEmitter(), Object.fromEntries(functions), answers[module]);
}
