import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ComponentType, createElement, use } from 'react';
import { NotBuiltYet } from '#/app/navigation/notBuilt/NotBuiltYet';
import { SessionLoading } from '#/app/start/SessionLoading';
import type { RootStack } from '#/routes/NavigationContext';
import type { RouteParams } from '#/routes/RouteParams';
import { accessScreens, appScreens, firstScreens, type ScreenFile } from './loadScreens';
import type { ScreenGroup } from './ScreenGroup';

type StackScreen = {
  name: keyof RouteParams;
  component: ComponentType;
  options?: NativeStackNavigationOptions;
  initialParams?: object;
};

const MODAL: NativeStackNavigationOptions = { presentation: 'modal', gestureEnabled: false };
const NO_BACK_GESTURE: NativeStackNavigationOptions = { gestureEnabled: false };

/**
 * Registers screens of one file. A route has one component however many stacks
 * offer it, so that it stays on screen when the stack around it changes.
 */
function registerFrom(file: ScreenFile) {
  const components: ScreenGroup = {};

  // Waiting, if only for a moment, makes React show nothing for a third of a second.
  const createScreen = (name: keyof RouteParams) =>
    function FileScreen() {
      const screens = file.getScreens() ?? use(file.load());
      return createElement(screens[name] ?? NotBuiltYet);
    };

  return (name: keyof RouteParams, options?: NativeStackNavigationOptions): StackScreen => {
    components[name] ??= createScreen(name);
    return { name, component: components[name], options };
  };
}

const first = registerFrom(firstScreens);
const access = registerFrom(accessScreens);
const app = registerFrom(appScreens);

/** Each stack starts at its first screen. */
export const stackScreens: Record<RootStack, readonly StackScreen[]> = {
  loading: [{ name: 'Loading', component: SessionLoading }],
  walkthrough: [first('Walkthrough')],
  signup: [
    { ...access('OnboardingWebView', NO_BACK_GESTURE), initialParams: { isUserSigningUp: true } },
    app('WebView', MODAL),
    access('Signup'),
    access('CreatePassword'),
    access('VerifyPhoneNumber'),
    access('VerifyEmail'),
    app('WebViewSignup', MODAL),
  ],
  login: [
    first('LoginLanding'),
    access('ForgotPassword'),
    app('WebViewLogin', MODAL),
    access('LoginEmail'),
    access('LoginPhonePassword'),
    access('LoginPhone'),
    access('LoginTwoFactorEmail'),
    access('LoginTwoFactorPhone'),
    access('LoginPhoneVerify'),
    access('LoginEmailVerify'),
  ],
  Onboarding: [
    app('Onboarding'),
    app('WebView', MODAL),
    app('BankAccountUpdateError'),
    app('PaymentHandlePreview'),
    app('OnboardingSuccess'),
    app('AccountNotActivated', MODAL),
  ],
  app: [
    app('Home'),
    app('LogsView'),
    app('PaymentDetails'),
    app('PaymentRefundDetails'),
    app('PaymentLinkDetails'),
    app('PaymentLinkList'),
    app('SettlementDetails'),
    app('WebView', MODAL),
    access('OnboardingWebView', NO_BACK_GESTURE),
    app('Analytics'),
    app('AnalyticsPaymentList'),
    app('Account'),
    app('PaymentLinkCreate', NO_BACK_GESTURE),
    app('PaymentLinkCreateSuccess', MODAL),
    app('Feedback'),
    app('ActivationTabs'),
    app('KestraneAssist'),
    app('NeedsClarification'),
    app('ApiKeyGeneratedDetails', MODAL),
    app('WebsiteAndAppVerification'),
    app('ReferAndEarn'),
    app('ActivationSuccess', MODAL),
    app('PaymentHandle', NO_BACK_GESTURE),
    app('PaymentHandleShareSuccess'),
    app('PaymentHandleEdit'),
    app('PaymentHandlePreview'),
    app('TapOnGlassPaymentCreate', NO_BACK_GESTURE),
    app('TapOnGlassPayment', NO_BACK_GESTURE),
    app('TapOnGlassSetup', NO_BACK_GESTURE),
    app('GstinUpdate'),
    app('GstinUpdateNeedsClarification'),
    app('BankAccountUpdateNeedsClarification'),
    app('Settings'),
    app('SettingsV2'),
    app('WebsiteAndAppSettings'),
    app('BusinessDetailsAndGstSettings'),
    app('CheckoutSettings'),
    app('BankAccountUpdate'),
    app('BankAccountUpdateV2'),
    app('BankAccountAndSettlements'),
    app('PaymentsAndRefunds'),
    app('BankAccountDocumentUpload'),
    app('BankAccountDocumentUploading'),
    app('TwoFactorAuthPassword'),
    app('TwoFactorAuthOtp'),
    app('TwoFactorSetupPassword'),
    app('TwoFactorSetupMobile'),
    app('TwoFactorSetupSuccess'),
    app('TwoFactorSetupOtp'),
    app('TwoFactorSetupEmailOtp'),
    app('EmailUpdate'),
    app('BankAccountUpdateError'),
    app('BankAccountUpdateVerification'),
    app('BankAccountUpdateVerificationV2'),
    app('NotificationSettings'),
    app('NotificationSettingsV2'),
    app('PaymentPagesWebView', MODAL),
    app('AccountNotActivated'),
    app('CreateQRCode'),
    app('QRCodes'),
    app('Search'),
    app('SettlementsSourceList'),
    app('Refunds'),
    app('FailedPayments'),
  ],
  lock: [
    access('Lock'),
    access('LockPhone'),
    access('LockEmail'),
    access('LoginTwoFactorEmail'),
    access('LoginTwoFactorPhone'),
    app('WebViewLock', MODAL),
    access('ForgotPassword'),
  ],
};
