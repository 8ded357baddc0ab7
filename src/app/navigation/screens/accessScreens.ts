/*
 * Gathers the screens for signing in, signing up, unlocking and two-factor authentication into one
 * lazily loaded file. The static imports make them arrive together, so moving from one step to the
 * next needs no further download. `loadScreens` imports the file along with the later texts, and
 * `createScreen` then picks a screen from it by route name.
 */
import { Lock } from '#/features/auth/lock/Lock';
import { LockEmail } from '#/features/auth/lock/LockEmail';
import { LockPhone } from '#/features/auth/lock/LockPhone';
import { ForgotPassword } from '#/features/auth/login/ForgotPassword';
import { LoginEmail } from '#/features/auth/login/LoginEmail';
import { LoginEmailVerify } from '#/features/auth/login/LoginEmailVerify';
import { LoginPhone } from '#/features/auth/login/LoginPhone';
import { LoginPhonePassword } from '#/features/auth/login/LoginPhonePassword';
import { LoginPhoneVerify } from '#/features/auth/login/LoginPhoneVerify';
import { LoginTwoFactorEmail } from '#/features/auth/login/LoginTwoFactorEmail';
import { LoginTwoFactorPhone } from '#/features/auth/login/LoginTwoFactorPhone';
import { TwoFactorAuthOtp } from '#/features/auth/stepUp/TwoFactorAuthOtp';
import { TwoFactorAuthPassword } from '#/features/auth/stepUp/TwoFactorAuthPassword';
import { TwoFactorSetupEmailOtp } from '#/features/auth/twoFactorSetup/TwoFactorSetupEmailOtp';
import { TwoFactorSetupMobile } from '#/features/auth/twoFactorSetup/TwoFactorSetupMobile';
import { TwoFactorSetupOtp } from '#/features/auth/twoFactorSetup/TwoFactorSetupOtp';
import { TwoFactorSetupPassword } from '#/features/auth/twoFactorSetup/TwoFactorSetupPassword';
import { TwoFactorSetupSuccess } from '#/features/auth/twoFactorSetup/TwoFactorSetupSuccess';
import { CreatePassword } from '#/features/signUp/account/CreatePassword';
import { Signup } from '#/features/signUp/account/Signup';
import { VerifyEmail } from '#/features/signUp/account/VerifyEmail';
import { VerifyPhoneNumber } from '#/features/signUp/account/VerifyPhoneNumber';
import { OnboardingWebview } from '#/features/signUp/webOnboarding/OnboardingWebview';
import type { ScreensOf } from './ScreensOf';

/**
 * The export must be called `screens`, as the loader reads that name. The keys are route names,
 * and the type demands exactly those that the route table assigns to 'access'. The short form
 * works only where component and route are spelled alike: `OnboardingWebView` is written out
 * because its component ends in "Webview".
 */
export const screens: ScreensOf<'access'> = {
  CreatePassword,
  ForgotPassword,
  Lock,
  LockEmail,
  LockPhone,
  LoginEmail,
  LoginEmailVerify,
  LoginPhone,
  LoginPhonePassword,
  LoginPhoneVerify,
  LoginTwoFactorEmail,
  LoginTwoFactorPhone,
  OnboardingWebView: OnboardingWebview,
  Signup,
  TwoFactorAuthOtp,
  TwoFactorAuthPassword,
  TwoFactorSetupEmailOtp,
  TwoFactorSetupMobile,
  TwoFactorSetupOtp,
  TwoFactorSetupPassword,
  TwoFactorSetupSuccess,
  VerifyEmail,
  VerifyPhoneNumber,
};
