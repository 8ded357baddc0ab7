import { NotBuiltYet } from '#/app/navigation/notBuilt/NotBuiltYet';
import { ActivationSuccess } from '#/features/products/handle/ActivationSuccess';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'activation'> = {
  AccountNotActivated: NotBuiltYet,
  ActivationSuccess,
  ActivationTabs: NotBuiltYet,
  NeedsClarification: NotBuiltYet,
  Onboarding: NotBuiltYet,
  OnboardingSuccess: NotBuiltYet,
};
