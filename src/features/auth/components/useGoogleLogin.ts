import { useState } from 'react';
import { LOGIN_OAUTH_MUTATION } from '#/features/auth/landingDocuments';
import { type LoginOptions, useLogin } from '#/features/auth/session/useLogin';
import type { ResultOf, VariablesOf } from '#/graphql/graphql';
import { useGoogleAccount } from './useGoogleAccount';

type GoogleLoginOptions = LoginOptions<
  ResultOf<typeof LOGIN_OAUTH_MUTATION>,
  VariablesOf<typeof LOGIN_OAUTH_MUTATION>
> & {
  /** Called when the user cancels or Google can't be reached. */
  onNoAccount: (error: Error) => void;
};

/** Signs in with the Google account that the user chooses. */
export function useGoogleLogin({ onNoAccount, onFailure, ...options }: GoogleLoginOptions) {
  const [unknownEmail, setUnknownEmail] = useState('');
  const { signIn, isSigningIn, blockModal } = useLogin(LOGIN_OAUTH_MUTATION, {
    ...options,
    onFailure(failure, account) {
      if (failure.answer?.__typename === 'AuthUnregistered') setUnknownEmail(account.email);
      onFailure(failure, account);
    },
  });
  const { chooseAccount, isChoosing } = useGoogleAccount({ onChosen: signIn, onNoAccount });

  return {
    chooseAccount,
    isBusy: isChoosing || isSigningIn,
    blockModal,
    /** Of an account that nobody has signed up with. */
    unknownEmail,
    forgetUnknownEmail: () => setUnknownEmail(''),
  };
}
