import { NotBuiltYet } from '#/app/navigation/notBuilt/NotBuiltYet';
import { NeedsClarification } from '#/features/activation/clarification/NeedsClarification';
import { ActivationTabs } from '#/features/activation/tabs/ActivationTabs';
import { OnboardingStack } from '#/features/onboarding/pager/OnboardingStack';
import { ActivationSuccess } from '#/features/products/handle/ActivationSuccess';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'activation'> = {
  AccountNotActivated: NotBuiltYet,
  ActivationSuccess,
  ActivationTabs,
  NeedsClarification,
  Onboarding: OnboardingStack,
  OnboardingSuccess: NotBuiltYet,
};
