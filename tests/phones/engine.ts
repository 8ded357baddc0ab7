/*
 * Makes a separate JavaScript context and adds the few globals that a phone's engine offers.
 * Timers and native calls pass through `run`, which hands errors to `onFault` and does nothing
 * once the engine has stopped.
 */
import vm from 'node:vm';

/** Globals of Node.js that the phones' engine lacks. */
const LACKING = `
  for (const name of ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'Segmenter', 'Locale'])
    delete Intl[name];
  delete globalThis.WebAssembly;
`;

const ERROR_LEVEL = 3;
const FRAME_MS = 16;

type Work = (...args: unknown[]) => void;

/** A JavaScript engine as phones have it: the bare language, with timers and a log. */
export function createEngine(onFault: (fault: string) => void) {
  const globals = vm.createContext();
  vm.runInContext(LACKING, globals);
  // Taken from the context, because an array of Node.js's own `Uint8Array` would fail the app's
  // `instanceof` checks.
  const Bytes = vm.runInContext('Uint8Array', globals);
  const timers = new Set<NodeJS.Timeout>();
  let hasStopped = false;

  /** Runs what native code asks of the app. An error would end the app. */
  function run(work: () => void) {
    if (hasStopped) return;
    try {
      work();
    } catch (error) {
      onFault(String((error as Error).stack ?? error));
    }
  }

  function keep(timer: NodeJS.Timeout) {
    timers.add(timer);
    // Apps expect a number; Node.js accepts this one in `clearTimeout` as well.
    return Number(timer);
  }

  const now = () => performance.now();
  const later = (work: Work, ms = 0, ...args: unknown[]) =>
    keep(setTimeout(() => run(() => work(...args)), ms));

  Object.assign(globals, {
    HermesInternal: { hasPromise: () => true, useEngineQueue: () => true },
    nativePerformanceNow: now,
    nativeLoggingHook(message: string, level: number) {
      if (level >= ERROR_LEVEL) onFault(message);
    },
    setTimeout: later,
    setInterval: (work: Work, ms = 0, ...args: unknown[]) =>
      keep(setInterval(() => run(() => work(...args)), ms)),
    clearTimeout: (id: number) => clearTimeout(id),
    clearInterval: (id: number) => clearInterval(id),
    requestAnimationFrame: (work: Work) => later(() => work(now()), FRAME_MS),
    cancelAnimationFrame: (id: number) => clearTimeout(id),
    TextEncoder: class {
      encode = (text = '') => new Bytes(Buffer.from(text));
    },
  });

  return {
    globals,
    run,
    now,
    later,
    stop() {
      // Set first, so that work still on its way is ignored. `clearTimeout` ends intervals too.
      hasStopped = true;
      for (const timer of timers) clearTimeout(timer);
    },
  };
}

export type Engine = ReturnType<typeof createEngine>;
