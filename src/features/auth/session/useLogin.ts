import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { Tracker } from '#/core/analytics/createTracker';
import i18n from '#/i18n/i18n';
import type { Failure } from '#/shared/requests/sendRequest';
import type { AuthAnswer, SignedInAnswer } from './authAnswer';
import { type LoginDetails, useAuth } from './useAuth';
import { useRoleCheck } from './useRoleCheck';
import { type GoOn, useSignIn } from './useSignIn';

/** Variables by which users identify themselves. */
type Contact = OperationVariables & { email?: string | null; phone?: { number: string } | null };

/** The answer to a Google account that can't be registered. */
type RegistrationRefusal = { __typename: `RegisterOAuth${string}` };

export type LoginOptions<Data, Variables> = {
  track: Tracker;
  /** Details of the user that the variables lack. */
  details?: LoginDetails;
  /** Called when the server has accepted the user and the app serves their role. */
  onAccepted: () => void;
  /** For a sign-in by e-mail address: opens the verification of one that isn't verified yet. */
  verifyEmail?: GoOn;
  onFailure: (failure: Failure<Data>, variables: Variables) => void;
  /** Called when the user closes the message that the app doesn't serve their role. */
  onDismiss?: () => void;
};

/** Signs in to an existing account. The screen passes `blockModal` to a `LoginBlockModal`. */
export function useLogin<
  Data extends Record<string, AuthAnswer | RegistrationRefusal>,
  Variables extends Contact,
>(mutation: TypedDocumentNode<Data, Variables>, options: LoginOptions<Data, Variables>) {
  const { track, details, onAccepted, verifyEmail, onFailure, onDismiss } = options;
  const { login } = useAuth();
  const { isAllowed, blockModal } = useRoleCheck({ track, onDismiss });

  const { signIn, isSigningIn } = useSignIn(mutation, {
    accept(success, variables) {
      const answer = success as SignedInAnswer;
      // The server may have outcomes that this app doesn't know.
      if (answer.__typename !== 'AuthUser') {
        onFailure({ end: 'NOT_DONE', message: i18n.t('common.somethingWentWrong') }, variables);
        return undefined;
      }
      const { email, phone } = variables;
      const { user } = answer;
      if (!isAllowed(user)) return undefined;
      if (verifyEmail && !user.isAccountVerified) return verifyEmail;
      onAccepted();
      return login(answer, { email: email ?? undefined, phone: phone?.number, ...details });
    },
    onFailure,
  });

  return { signIn, isSigningIn, blockModal };
}
