/*
 * Gathers the login, forgotten password and lock screens in one object, which is loaded through a
 * dynamic import as a group.
 */
import { ForgotPassword } from '#/auth/ForgotPassword';
import { LoginEmail } from '#/auth/LoginEmail';
import { LoginEmailVerify } from '#/auth/LoginEmailVerify';
import { LoginPhone } from '#/auth/LoginPhone';
import { LoginPhonePassword } from '#/auth/LoginPhonePassword';
import { LoginPhoneVerify } from '#/auth/LoginPhoneVerify';
import { LoginTwoFactorEmail } from '#/auth/LoginTwoFactorEmail';
import { LoginTwoFactorPhone } from '#/auth/LoginTwoFactorPhone';
import { Lock } from '#/auth/lock/Lock';
import { LockEmail } from '#/auth/lock/LockEmail';
import { LockPhone } from '#/auth/lock/LockPhone';
import type { ScreenGroup } from './ScreenGroup';

/**
 * The shorthand makes each import's name the screen's key, so renaming an import here renames the
 * screen as well.
 */
export const screens: ScreenGroup = {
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
};
