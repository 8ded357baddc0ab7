/*
 * Gathers the screens of onboarding and activation, from the first steps to their outcomes, as one
 * area of `laterScreens`.
 */
import { NeedsClarification } from '#/features/activation/clarification/NeedsClarification';
import { ActivationTabs } from '#/features/activation/tabs/ActivationTabs';
import { AccountNotActivated } from '#/features/onboarding/outcomes/AccountNotActivated';
import { OnboardingSuccess } from '#/features/onboarding/outcomes/OnboardingSuccess';
import { OnboardingStack } from '#/features/onboarding/pager/OnboardingStack';
import { ActivationSuccess } from '#/features/products/handle/greeting/ActivationSuccess';
import type { ScreensOf } from './ScreensOf';

/**
 * Keys are route names, so `Onboarding` is written out: its component is called `OnboardingStack`.
 */
export const screens: ScreensOf<'activation'> = {
  AccountNotActivated,
  ActivationSuccess,
  ActivationTabs,
  NeedsClarification,
  Onboarding: OnboardingStack,
  OnboardingSuccess,
};
