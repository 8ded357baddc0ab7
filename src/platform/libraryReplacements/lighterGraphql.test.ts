/*
 * Checks `visit` by what it returns: the first test compares printed documents, the second the
 * identity of the document and the number of finds.
 */
import { expect, test } from 'vitest';
import { type ASTVisitor, BREAK, type DirectiveNode, parse, print, visit } from './lighterGraphql';

const QUERY = '{ link { id payments @include(if: true) { id } } }';

test.each<[string, ASTVisitor, string]>([
  [
    'taken away on the way in',
    { Field: ({ name }) => (name.value === 'payments' ? null : undefined) },
    '{ link { id } }',
  ],
  [
    'taken away on the way out',
    { Directive: { leave: () => null } },
    '{ link { id payments { id } } }',
  ],
  [
    'changed, and then walked through as it now is',
    {
      // The walk goes on inside the returned copy, so the Name visitor meets `url` and makes it
      // `address`; it would leave `link` alone.
      Field: (field) =>
        field.name.value === 'link'
          ? { ...field, name: { kind: 'Name', value: 'url' } }
          : undefined,
      Name: (name) => (name.value === 'url' ? { ...name, value: 'address' } : undefined),
    },
    '{ address { id payments @include(if: true) { id } } }',
  ],
  ['passed over', { Field: () => false, Directive: () => null }, QUERY],
])('a node can be %s', (_, visitor, expected) => {
  // Printing both sides evens out their spacing, so only the content counts.
  expect(print(visit(parse(QUERY), visitor))).toBe(print(parse(expected)));
});

test('a walk that changes nothing copies nothing, and the next one still finds everything', () => {
  const document = parse(QUERY);
  // This whole walk also records the document's kinds, Directive among them, which later walks
  // consult before they start.
  expect(visit(document, { Field: () => undefined })).toBe(document);

  const found: DirectiveNode[] = [];
  const findFirst = (directive: DirectiveNode) => {
    found.push(directive);
    return BREAK;
  };
  // BREAK ends each walk at its one directive, so two walks must give two finds.
  for (let time = 0; time < 2; time += 1) visit(document, { Directive: findFirst });
  expect(found).toHaveLength(2);
});
