import type {
  AuthSourceEnum,
  MerchantRoleEnum,
  UserRolePaymentsEnum,
} from '#/graphql/generated/enums';

/** The user in a sign-in answer. Fields that only some operations select may be missing. */
export type SignedInUser = {
  id: string;
  name: string | null;
  email?: string | null;
  phone: { number: string | null; countryCode?: string | null } | null;
  isAccountVerified?: boolean;
  isTwoFactorEnabled: boolean;
  isTwoFactorEnforced?: boolean;
  roles: { payments: UserRolePaymentsEnum | null; merchant: { id: string } }[];
  merchants: { id: string; role: MerchantRoleEnum | null }[];
};

export type SignedInAnswer = {
  __typename: 'AuthUser';
  /** The kind of identifier that signed in. */
  source?: AuthSourceEnum | null;
  user: SignedInUser;
};

/** What every operation that can sign a user in answers. */
export type AuthAnswer =
  | SignedInAnswer
  | { __typename: 'AuthUnauthenticated' | 'AuthUnregistered'; message: string | null };
