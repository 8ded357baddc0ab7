export type Texts = { [name: string]: string | Texts };
export type Language = 'en' | 'hindi';

export const catalogues: Record<Language, Texts> = { en: {}, hindi: {} };

const listeners = new Set<() => void>();

export function addTexts(to: Language, texts: Texts) {
  Object.assign(catalogues[to], texts);
  // A phone adds later texts while React draws the screen that needs them, and nothing else may
  // change by then.
  queueMicrotask(() => {
    for (const listener of listeners) listener();
  });
}

export function onNewTexts(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
