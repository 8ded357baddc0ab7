/*
 * Settles the Google sign-in configuration once, at import: on iOS one client ID fills both the
 * web and the iOS field, elsewhere the Android ID goes into the web field alone.
 */
import { buildConfig } from '#/platform/buildConfig';
import { os } from '#/platform/os';
import type { GoogleSignInConfiguration } from '#/platform/otherApps/googleSignIn';

const { GOOGLE_OAUTH_CLIENT_ID_ANDROID, GOOGLE_OAUTH_CLIENT_ID_IOS } = buildConfig;

const clientIds =
  os === 'ios'
    ? { webClientId: GOOGLE_OAUTH_CLIENT_ID_IOS, iosClientId: GOOGLE_OAUTH_CLIENT_ID_IOS }
    : { webClientId: GOOGLE_OAUTH_CLIENT_ID_ANDROID };

export const GoogleSignInOptions: GoogleSignInConfiguration = {
  scopes: ['https://www.googleapis.com/auth/userinfo.email'],
  offlineAccess: true,
  ...clientIds,
};
