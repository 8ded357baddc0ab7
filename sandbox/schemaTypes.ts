/*
 * Translates the generated introspection types into the TypeScript values that resolvers return.
 * SchemaType looks up a named type, and for object fields it goes through Nullable and Present,
 * which call it again for whatever the field refers to.
 */
import type { introspection } from '#/graphql/generated/introspection';

type Types = introspection['types'];

/**
 * Resolvers handle a DateTime as a Date and an Upload as a File, not as strings.
 */
type Scalars = {
  Boolean: boolean;
  DateTime: Date;
  EmailAddress: string;
  Float: number;
  ID: string;
  Int: number;
  JSONObject: Record<string, unknown>;
  MoneyValue: number;
  NonNegativeInt: number;
  PositiveInt: number;
  String: string;
  Upload: File;
};

/**
 * GraphQL fields may be null unless marked otherwise, so null is added here unless NON_NULL wraps
 * the reference. [String!] becomes string[] | null.
 */
type Nullable<Reference> = Reference extends { kind: 'NON_NULL'; ofType: infer Inner }
  ? Present<Inner>
  : Present<Reference> | null;

type Present<Reference> = Reference extends { kind: 'LIST'; ofType: infer Item }
  ? Nullable<Item>[]
  : Reference extends { name: infer Name extends keyof Types }
    ? SchemaType<Name>
    : never;

/**
 * Spreads over a union name by name, and adds __typename to tell the members apart.
 */
type Member<Name> = Name extends keyof Types ? { __typename: Name } & SchemaType<Name> : never;

/**
 * The type that a resolver returns for a type of the schema, such as `SchemaType<'MerchantBank'>`.
 */
export type SchemaType<Name extends keyof Types> = Name extends keyof Scalars
  ? Scalars[Name]
  : Types[Name] extends { enumValues: infer Values }
    ? Values
    : Types[Name] extends { kind: 'UNION'; possibleTypes: infer Names }
      ? Member<Names>
      : Types[Name] extends { kind: 'OBJECT'; fields: infer Fields }
        ? {
            [Field in keyof Fields]: Fields[Field] extends { type: infer Type }
              ? Nullable<Type>
              : never;
          }
        : never;
