import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { Tracker } from '#/core/analytics/createTracker';
import type { Failure } from '#/shared/requests/sendRequest';
import type { AuthAnswer, SignedInAnswer } from './authAnswer';
import { type LoginDetails, useAuth } from './useAuth';
import { useRoleCheck } from './useRoleCheck';
import { useSignIn } from './useSignIn';

/** How people say who they are. */
type Contact = OperationVariables & { email?: string | null; phone?: { number: string } | null };

/** What a Google account can't be registered for. */
type RegistrationRefusal = { __typename: `RegisterOAuth${string}` };

export type LoginOptions<Data, Variables> = {
  track: Tracker;
  /** What the variables don't tell. */
  details?: LoginDetails;
  /** The server knows them, and the app serves their role. */
  onAccepted: () => void;
  /** For an account whose e-mail address is still to be proved, before the app opens. */
  verifyEmail?: (email: string) => void;
  onFailure: (failure: Failure<Data>, variables: Variables) => void;
  /** The user has read why the app keeps them out. */
  onDismiss?: () => void;
};

/** Signs somebody in who has an account. The screen shows a `LoginBlockModal` with `blockModal`. */
export function useLogin<
  Data extends Record<string, AuthAnswer | RegistrationRefusal>,
  Variables extends Contact,
>(mutation: TypedDocumentNode<Data, Variables>, options: LoginOptions<Data, Variables>) {
  const { track, details, onAccepted, verifyEmail, onFailure, onDismiss } = options;
  const { login } = useAuth();
  const { isAllowed, blockModal } = useRoleCheck({ track, onDismiss });

  const { signIn, isSigningIn } = useSignIn(mutation, {
    accept(success, { email, phone }) {
      const answer = success as SignedInAnswer;
      const { user } = answer;
      if (!isAllowed(user)) return undefined;
      if (verifyEmail && !user.isAccountVerified) {
        return () => verifyEmail(email ?? user.email ?? '');
      }
      onAccepted();
      return login(answer, { email: email ?? undefined, phone: phone?.number, ...details });
    },
    onFailure,
  });

  return { signIn, isSigningIn, blockModal };
}
