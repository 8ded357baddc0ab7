import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { LOGIN_OAUTH_MUTATION } from '#/features/auth/landingDocuments';
import type { AuthAnswer } from '#/features/auth/session/authAnswer';
import { os } from '#/platform/os';
import type { GoogleAccount } from '#/platform/otherApps/googleAccount';
import { signInWithGoogle } from '#/platform/otherApps/googleSignIn';

/** The account as the server wants to hear of it. */
export const describeAccount = ({ email, idToken }: GoogleAccount) =>
  ({ email, idToken, provider: 'GOOGLE', platform: os === 'ios' ? 'IOS' : 'ANDROID' }) as const;

type GoogleOAuthOptions = {
  onAnswer: (answer: AuthAnswer, email: string) => void;
  /** No account was chosen, by the person's wish or because Google could not be asked. */
  onNoAccount: (error: Error) => void;
  /** The server could not be asked. */
  onFailure: (error: { message: string }) => void;
};

/** Lets the person choose a Google account, and has the server say whose it is. */
export function useGoogleOAuth({ onAnswer, onNoAccount, onFailure }: GoogleOAuthOptions) {
  const [isChoosingAccount, setIsChoosingAccount] = useState(false);
  const [loginOAuth, { loading }] = useMutation(LOGIN_OAUTH_MUTATION);

  function chooseAccount() {
    setIsChoosingAccount(true);
    signInWithGoogle()
      .then(sendAccount, onNoAccount)
      .then(() => setIsChoosingAccount(false));
  }

  function sendAccount(account: GoogleAccount) {
    loginOAuth({
      variables: describeAccount(account),
      onCompleted: (data) => onAnswer(data.loginOAuth, account.email),
      onError: onFailure,
    });
  }

  return { chooseAccount, isBusy: isChoosingAccount || loading };
}
