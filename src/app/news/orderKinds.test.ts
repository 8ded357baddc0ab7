/*
 * Searches the feature sources for exported constants typed as `OrderKind` and expects
 * `orderKinds` to hold just as many entries.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { expect, test } from 'vitest';
import { orderKinds } from './orderKinds';

test('whatever can be ordered is found again after a restart, under a name of its own', () => {
  const root = path.resolve(import.meta.dirname, '../../features');
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' });
  const kinds = files
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .map((file) => readFileSync(path.join(root, file), 'utf8'))
    .flatMap((source) => [...source.matchAll(/^export const (\w+): OrderKind</gm)])
    .map(([, kind]) => kind);
  // Guards against a pattern that finds nothing, which would make the count below meaningless.
  expect(kinds).not.toEqual([]);
  // The entries are keyed by name, so two kinds that share one would collapse into a single entry
  // and fail here, just like a kind that was never added.
  expect(Object.keys(orderKinds), `for ${kinds.join(', ')}`).toHaveLength(kinds.length);
});
