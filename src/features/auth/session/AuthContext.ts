import { createContext, useContext } from 'react';

/** The change for which the user is asked to prove the second factor once more. */
export const TwoFactorAuthRequestSource = {
  BANK_ACCOUNT_UPDATE: 'BANK_ACCOUNT_UPDATE',
  BANK_ACCOUNT_UPDATE_V2: 'BANK_ACCOUNT_UPDATE_V2',
  GSTIN_UPDATE: 'GSTIN_UPDATE',
  EMAIL_UPDATE: 'EMAIL_UPDATE',
} as const;
export type TwoFactorAuthRequestSource = keyof typeof TwoFactorAuthRequestSource;

/** A change that waits until the user has proved the second factor. */
export type TwoFactorAuthRequest = { source: TwoFactorAuthRequestSource; onPassed: () => void };

/** What the two-factor steps read of the user, whichever answer the record came from. */
export type TwoFactorUser = {
  id?: string | null;
  email?: string | null;
  phone?: { number?: string | null } | null;
  isTwoFactorEnabled?: boolean | null;
  isSignUpViaEmail?: boolean | null;
  isContactNumberVerified?: boolean | null;
};

type AuthContextValue = {
  retrying: boolean;
  userAuthenticating: boolean;
  setUserAuthenticating: (value: boolean) => void;
  userAuthenticated: boolean;
  setUserAuthenticated: (value: boolean) => void;
  twoFactorAuthRequest: TwoFactorAuthRequest | undefined;
  setTwoFactorAuthRequest: (value: TwoFactorAuthRequest | undefined) => void;
  userData: TwoFactorUser | undefined;
  setUserData: (value: TwoFactorUser | undefined) => void;
  /** Sends for all that Home will ask of whoever is signing in; fails if any of it doesn't come. */
  loadHome: () => Promise<void>;
  /** Set while the start waits for the user's record and has failed to get it. */
  retryUserCheck?: () => void;
};

const doNothing = () => {};

export const AuthContext = createContext<AuthContextValue>({
  retrying: false,
  userAuthenticating: false,
  setUserAuthenticating: doNothing,
  userAuthenticated: false,
  setUserAuthenticated: doNothing,
  twoFactorAuthRequest: undefined,
  setTwoFactorAuthRequest: doNothing,
  userData: undefined,
  setUserData: doNothing,
  loadHome: async () => {},
});

export function useAuthContext() {
  return useContext(AuthContext);
}
