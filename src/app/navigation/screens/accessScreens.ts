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
import type { ScreenGroup } from './ScreenGroup';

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
