import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { expect, test } from 'vitest';
import { orderKinds } from './orderKinds';

test('whatever can be ordered is found again after a restart, under a name of its own', () => {
  const root = path.resolve(import.meta.dirname, '../../features');
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' });
  const kinds = files
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap(
      (file) =>
        readFileSync(path.join(root, file), 'utf8').match(/^export const \w+: OrderKind</gm) ?? [],
    );
  expect(kinds).not.toEqual([]);
  expect(Object.keys(orderKinds)).toHaveLength(kinds.length);
});
