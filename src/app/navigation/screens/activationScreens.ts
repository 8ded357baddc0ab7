import { NotBuiltYet } from '#/app/navigation/notBuilt/NotBuiltYet';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'activation'> = {
  AccountNotActivated: NotBuiltYet,
  ActivationSuccess: NotBuiltYet,
  ActivationTabs: NotBuiltYet,
  NeedsClarification: NotBuiltYet,
  Onboarding: NotBuiltYet,
  OnboardingSuccess: NotBuiltYet,
};
