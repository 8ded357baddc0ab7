/*
 * Builds the custom GraphQL scalars by which the sandbox checks values on their way in and formats
 * them on their way out. Each scalar has one reader for both variables and literals in the query
 * text, and a bad value ends in a GraphQLError from `refuse`. Results pass through unchanged
 * unless the scalar has a writer of its own.
 */
import { GraphQLError, GraphQLScalarType, Kind, type ValueNode } from 'graphql';

function createScalar<Value>(
  name: string,
  {
    read,
    write = (value) => value,
  }: { read: (value: unknown) => Value; write?: (value: Value) => unknown },
) {
  return new GraphQLScalarType({
    name,
    parseValue: read,
    // A literal is first turned into the plain value that a variable would hold, so `read` needs
    // no second version.
    parseLiteral: (node) => read(readLiteral(node)),
    serialize: (value) => write(value as Value),
  });
}

function readLiteral(node: ValueNode): unknown {
  // The syntax tree keeps numbers as text: a literal 5 arrives as '5', which `readInteger` would
  // refuse.
  if (node.kind === Kind.INT || node.kind === Kind.FLOAT) return Number(node.value);
  return 'value' in node ? node.value : undefined;
}

function refuse(expected: string, value: unknown): never {
  throw new GraphQLError(`Expected ${expected}, got ${typeof value}.`);
}

/**
 * Takes numbers only: with `atLeast` 1, 3 passes while 0, 2.5 and the text '3' are refused.
 */
function readInteger(atLeast: number, expected: string) {
  return (value: unknown) =>
    Number.isInteger(value) && Number(value) >= atLeast ? Number(value) : refuse(expected, value);
}

/** Uploaded files are no instances of Node.js's `File`, so their shape has to tell. */
export function isFile(value: unknown): value is File {
  return typeof value === 'object' && value !== null && 'arrayBuffer' in value;
}

export function isEmailAddress(text: string) {
  return /^\S+@\S+\.\S+$/.test(text);
}

export const scalars = {
  DateTime: createScalar<Date>('DateTime', {
    read: (value) => {
      // As text, null is no date and is refused; handed over directly it would become the start of
      // 1970.
      const date = new Date(String(value));
      return Number.isNaN(date.getTime()) ? refuse('a date', value) : date;
    },
    write: (value) => value.toISOString(),
  }),
  EmailAddress: createScalar<string>('EmailAddress', {
    read: (value) => {
      const address = String(value).trim();
      return isEmailAddress(address) ? address : refuse('an e-mail address', value);
    },
  }),
  JSONObject: createScalar<Record<string, unknown>>('JSONObject', {
    read: (value) =>
      typeof value === 'object' && value !== null && !Array.isArray(value)
        ? (value as Record<string, unknown>)
        : refuse('an object', value),
  }),
  MoneyValue: createScalar<number>('MoneyValue', {
    read: (value) => {
      // Number('') is 0, so empty text stays text and is refused. '2500' becomes 2500, and '12.5'
      // fails the check for whole numbers.
      const amount = typeof value === 'string' && value !== '' ? Number(value) : value;
      return Number.isSafeInteger(amount)
        ? Number(amount)
        : refuse("a whole number in the currency's lowest unit", value);
    },
    // The schema writes some amounts as text, so they stay what they are.
    write: (value) => {
      if (!Number.isSafeInteger(Number(value))) throw new Error(`${value} is no whole amount.`);
      return value;
    },
  }),
  NonNegativeInt: createScalar<number>('NonNegativeInt', {
    read: readInteger(0, 'a whole number from 0'),
  }),
  PositiveInt: createScalar<number>('PositiveInt', {
    read: readInteger(1, 'a whole number from 1'),
  }),
  Upload: createScalar<File>('Upload', {
    read: (value) => (isFile(value) ? value : refuse('a file', value)),
  }),
};
