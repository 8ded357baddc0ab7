import { initGraphQLTada } from 'gql.tada';
import type { introspection } from './generated/introspection';

/** Documents typed from the server's schema. Fragments read as plain fields. */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  disableMasking: true;
  scalars: {
    DateTime: string;
    EmailAddress: string;
    JSONObject: Record<string, unknown>;
    MoneyValue: number;
    NonNegativeInt: number;
    PositiveInt: number;
    Upload: UploadFile;
  };
}>();

/** A file as a mutation's variable; `uri` is its place on the device. */
export type UploadFile = { uri: string; type: string; name: string };

export type { ResultOf, VariablesOf } from 'gql.tada';
