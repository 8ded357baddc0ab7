/*
 * Signs in through Google's native library and turns its outcomes into the app's own account and
 * error types, so that callers can tell a dismissed sheet from a failure.
 */
import {
  GoogleSignin,
  isErrorWithCode,
  statusCodes,
} from '@react-native-google-signin/google-signin';
import { showSystemWindow } from '../windows/systemWindow';
import { type GoogleAccount, GoogleSignInError } from './googleAccount';
import type { GoogleSignInConfiguration } from './googleSignIn';

/** A build without a client id has no Google sign-in, and is no worse otherwise. */
export function configureGoogleSignIn(configuration: GoogleSignInConfiguration) {
  if (configuration.webClientId) GoogleSignin.configure(configuration);
}

/** Lets the person choose a Google account. */
export async function signInWithGoogle(): Promise<GoogleAccount> {
  try {
    await GoogleSignin.hasPlayServices();
    const { data } = await showSystemWindow(GoogleSignin.signIn);
    // A cancelled sign-in resolves without data instead of rejecting. The error thrown here passes
    // through the catch below unchanged, as it carries no code.
    if (!data) throw new GoogleSignInError('Sign in was cancelled', 'dismissed');
    return { email: data.user.email, idToken: data.idToken ?? '' };
  } catch (error) {
    // A second request while a sheet is open counts as dismissed.
    if (isErrorWithCode(error) && error.code === statusCodes.IN_PROGRESS) {
      throw new GoogleSignInError(error.message, 'dismissed');
    }
    throw error;
  }
}

export const isSignedInWithGoogle = GoogleSignin.hasPreviousSignIn;

export async function signOutOfGoogle() {
  await GoogleSignin.signOut();
}
