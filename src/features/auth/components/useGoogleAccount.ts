import { useState } from 'react';
import { os } from '#/platform/os';
import type { GoogleAccount } from '#/platform/otherApps/googleAccount';
import { signInWithGoogle } from '#/platform/otherApps/googleSignIn';

/** The account as the server wants to hear of it. */
const describeAccount = ({ email, idToken }: GoogleAccount) =>
  ({ email, idToken, provider: 'GOOGLE', platform: os === 'ios' ? 'IOS' : 'ANDROID' }) as const;

type GoogleAccountOptions = {
  onChosen: (account: ReturnType<typeof describeAccount>) => void;
  /** Called when the user cancels or Google can't be reached. */
  onNoAccount: (error: Error) => void;
};

/** Lets the person choose a Google account. */
export function useGoogleAccount({ onChosen, onNoAccount }: GoogleAccountOptions) {
  const [isChoosing, setIsChoosing] = useState(false);

  async function chooseAccount() {
    setIsChoosing(true);
    const account = await signInWithGoogle().catch(onNoAccount);
    setIsChoosing(false);
    if (account) onChosen(describeAccount(account));
  }

  return { chooseAccount, isChoosing };
}
