/*
 * Guards what loads at startup by reading source text instead of running the app. From a few entry
 * files, collect follows the static imports and returns the sources it reached and the names it
 * couldn't resolve to a TypeScript file. The tests then check translation groups and form packages
 * against these.
 */
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { expect, test } from 'vitest';
import texts from './i18n/en/start.json';

const root = import.meta.dirname;

/** Imports that load with their file, as types and `import()` don't. */
const IMPORT = /^(?:import|export)\b(?! type\b)[^;']*'([^']+)';/gm;

/**
 * The extension test comes first, so a folder that exists under the bare name is not taken for a
 * file.
 */
const findFile = (place: string) =>
  [place, `${place}.ts`, `${place}.tsx`].find((file) => /\.tsx?$/.test(file) && existsSync(file));

/** The app's files that load with these, and the packages that they bring. */
function collect(entries: string[]) {
  const sources = new Map<string, string>();
  const packages = new Set<string>();
  const waiting = entries.map((entry) => path.join(root, entry));
  // The loop also visits files pushed while it runs, so it ends only when no new import turns up.
  for (const file of waiting) {
    // Skips a file reached twice, without which two files importing each other would never let the
    // loop end.
    if (sources.has(file)) continue;
    const source = readFileSync(file, 'utf8');
    sources.set(file, source);
    for (const [, name = ''] of source.matchAll(IMPORT)) {
      const folder = name.startsWith('#/') ? root : path.dirname(file);
      const found = findFile(path.join(folder, name.replace('#/', '')));
      // Whatever has no .ts or .tsx file behind it lands among the packages, a JSON import
      // included.
      if (found) waiting.push(found);
      else packages.add(name);
    }
  }
  return { sources: [...sources], packages: [...packages] };
}

const SCREENS = 'app/navigation/screens';

test('what the first screens say comes with the start', () => {
  const { sources } = collect(['../index.tsx', `${SCREENS}/firstScreens.ts`]);
  // Takes the group before the first dot, so t('transaction.today') needs a top-level
  // "transaction" in start.json. The lookbehind leaves out method calls such as i18n.t(.
  const late = sources.flatMap(([file, source]) =>
    [...source.matchAll(/(?<!\.)\bt\(\s*'(\w+)\./g)]
      .filter(([, group = '']) => !(group in texts))
      .map(([call]) => `${path.relative(root, file)}: ${call}`),
  );
  expect(late).toEqual([]);
});

test('no form loads before Home is drawn', () => {
  const { packages } = collect(['../index.tsx', `${SCREENS}/homeScreens.ts`]);
  // Proves that the imports were followed at all. With an empty result the next check would pass
  // for nothing.
  expect(packages).toContain('react-native');
  expect(packages.filter((name) => name === 'formik' || name === 'yup')).toEqual([]);
});
