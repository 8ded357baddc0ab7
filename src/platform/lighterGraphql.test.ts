/*
 * Checks that `visit` accepts a visitor with only a `leave`, and that removing a directive there
 * keeps the fields after it.
 */
import { expect, test } from 'vitest';
import { parse, print, visit } from './lighterGraphql';

test('what is taken away at the end of a node leaves the rest of the document', () => {
  const document = parse('{ link { id payments @include(if: true) { id } } }');
  const plain = visit(document, { Directive: { leave: () => null } });
  expect(print(plain)).toBe(print(parse('{ link { id payments { id } } }')));
});
