/*
 * Compares the cache's list of possible types with the schema on disk, so that a union or
 * interface with a member that the list lacks fails here.
 */
import { readFileSync } from 'node:fs';
import { buildSchema, isAbstractType } from 'graphql';
import { expect, test } from 'vitest';
import possibleTypes from './possibleTypes.json';

test('the cache knows what each union of the schema may hold', () => {
  const schema = buildSchema(readFileSync('src/graphql/generated/schema.graphql', 'utf8'));
  const unions = Object.values(schema.getTypeMap()).filter(isAbstractType);
  // `arrayContaining` ignores order and extra names: only a missing member fails.
  const members = unions.map((union) => [
    union.name,
    expect.arrayContaining(schema.getPossibleTypes(union).map(({ name }) => name)),
  ]);
  expect(possibleTypes).toMatchObject(Object.fromEntries(members));
});
