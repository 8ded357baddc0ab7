/*
 * Plays Google sign-in in a browser with an answer from `askStandIn`, and keeps in memory whether
 * it succeeded.
 */
import { askStandIn } from '../standIns';
import { type GoogleAccount, GoogleSignInError } from './googleAccount';

export type GoogleSignInConfiguration = {
  scopes: string[];
  offlineAccess: boolean;
  webClientId: string;
  iosClientId?: string;
};

type SignInAnswer = GoogleAccount | Pick<GoogleSignInError, 'message' | 'reason'>;

/**
 * The answer that is handed over as the default, which makes the sign-in throw as failed.
 */
const ABSENT: SignInAnswer = { reason: 'failed', message: 'Google sign-in is not available' };

/**
 * Lives as long as the page; a reload starts signed out.
 */
let isSignedIn = false;

export function configureGoogleSignIn(_configuration: GoogleSignInConfiguration) {}

/** Lets the person choose a Google account. */
export async function signInWithGoogle(): Promise<GoogleAccount> {
  const answer = await askStandIn('googleSignIn', ABSENT);
  // Only a refusal has a `reason`, which tells it from an account.
  if ('reason' in answer) throw new GoogleSignInError(answer.message, answer.reason);
  isSignedIn = true;
  return answer;
}

export function isSignedInWithGoogle() {
  return isSignedIn;
}

export async function signOutOfGoogle() {
  isSignedIn = false;
}
