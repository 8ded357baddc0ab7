import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

type SameTypes<Browser, Phone extends Browser> = [Browser, Phone];

/** For what is handed on to React Native, and fits the one platform only. */
type SameNames<Browser, Phone extends Record<keyof Browser, unknown>> = [Browser, Phone];

/**
 * Callers are compiled against the browser's modules alone, and nothing here runs
 * the phones'. So the compiler holds each of those against its twin.
 */
export type Twins = [
  SameTypes<typeof import('./AboveKeyboard'), typeof import('./AboveKeyboard.native')>,
  SameTypes<typeof import('./FadeIn'), typeof import('./FadeIn.native')>,
  SameTypes<typeof import('./HostedVideo'), typeof import('./HostedVideo.native')>,
  SameTypes<typeof import('./ModalWindow'), typeof import('./ModalWindow.native')>,
  SameTypes<typeof import('./PrivacyCover'), typeof import('./PrivacyCover.native')>,
  SameNames<typeof import('./PullToRefresh'), typeof import('./PullToRefresh.native')>,
  SameTypes<typeof import('./ShimmerSweep'), typeof import('./ShimmerSweep.native')>,
  SameNames<typeof import('./TopLayer'), typeof import('./TopLayer.native')>,
  SameTypes<typeof import('./VectorAnimation'), typeof import('./VectorAnimation.native')>,
  SameTypes<typeof import('./WebPageView'), typeof import('./WebPageView.native')>,
  SameTypes<typeof import('./addresses'), typeof import('./addresses.native')>,
  SameNames<typeof import('./adjustable'), typeof import('./adjustable.native')>,
  SameTypes<typeof import('./animationDriver'), typeof import('./animationDriver.native')>,
  SameTypes<typeof import('./attribution'), typeof import('./attribution.native')>,
  SameTypes<typeof import('./backButton'), typeof import('./backButton.native')>,
  SameTypes<typeof import('./battery'), typeof import('./battery.native')>,
  SameTypes<typeof import('./biometrics'), typeof import('./biometrics.native')>,
  SameTypes<typeof import('./checkout'), typeof import('./checkout.native')>,
  SameTypes<typeof import('./chosenState'), typeof import('./chosenState.native')>,
  SameTypes<typeof import('./clipboard'), typeof import('./clipboard.native')>,
  SameTypes<typeof import('./connectivity'), typeof import('./connectivity.native')>,
  SameTypes<typeof import('./cookies'), typeof import('./cookies.native')>,
  SameTypes<typeof import('./crashReports'), typeof import('./crashReports.native')>,
  SameTypes<typeof import('./departure'), typeof import('./departure.native')>,
  SameTypes<typeof import('./device'), typeof import('./device.native')>,
  SameTypes<typeof import('./errorReports'), typeof import('./errorReports.native')>,
  SameTypes<typeof import('./filePicker'), typeof import('./filePicker.native')>,
  SameTypes<typeof import('./fieldMessage'), typeof import('./fieldMessage.native')>,
  SameTypes<typeof import('./firebaseAnalytics'), typeof import('./firebaseAnalytics.native')>,
  SameTypes<typeof import('./formFile'), typeof import('./formFile.native')>,
  SameTypes<typeof import('./googleSignIn'), typeof import('./googleSignIn.native')>,
  SameTypes<typeof import('./haptics'), typeof import('./haptics.native')>,
  SameTypes<typeof import('./keyValueStore'), typeof import('./keyValueStore.native')>,
  SameTypes<typeof import('./keyboard'), typeof import('./keyboard.native')>,
  SameNames<typeof import('./keyboardFocus'), typeof import('./keyboardFocus.native')>,
  SameTypes<typeof import('./lazyStyles'), typeof import('./lazyStyles.native')>,
  SameTypes<typeof import('./launchUrl'), typeof import('./launchUrl.native')>,
  SameTypes<typeof import('./os'), typeof import('./os.native')>,
  SameTypes<typeof import('./otherTabs'), typeof import('./otherTabs.native')>,
  SameTypes<typeof import('./pageExit'), typeof import('./pageExit.native')>,
  SameTypes<typeof import('./performanceTraces'), typeof import('./performanceTraces.native')>,
  SameTypes<typeof import('./phoneNumberHint'), typeof import('./phoneNumberHint.native')>,
  SameTypes<typeof import('./pushMessages'), typeof import('./pushMessages.native')>,
  SameTypes<typeof import('./quickActions'), typeof import('./quickActions.native')>,
  SameTypes<typeof import('./reducedMotion'), typeof import('./reducedMotion.native')>,
  SameTypes<typeof import('./remoteConfig'), typeof import('./remoteConfig.native')>,
  SameTypes<typeof import('./restart'), typeof import('./restart.native')>,
  SameTypes<typeof import('./review'), typeof import('./review.native')>,
  SameTypes<typeof import('./saveTextFile'), typeof import('./saveTextFile.native')>,
  SameTypes<typeof import('./screenCapture'), typeof import('./screenCapture.native')>,
  SameNames<typeof import('./screenFocus'), typeof import('./screenFocus.native')>,
  SameTypes<typeof import('./secureRandom'), typeof import('./secureRandom.native')>,
  SameTypes<typeof import('./share'), typeof import('./share.native')>,
  SameTypes<typeof import('./sidewaysSwipes'), typeof import('./sidewaysSwipes.native')>,
  SameTypes<typeof import('./SplashPicture'), typeof import('./SplashPicture.native')>,
  SameTypes<typeof import('./splash'), typeof import('./splash.native')>,
  SameTypes<typeof import('./storeUpdates'), typeof import('./storeUpdates.native')>,
  SameTypes<typeof import('./trackingPermission'), typeof import('./trackingPermission.native')>,
  SameNames<typeof import('./windowMetrics'), typeof import('./windowMetrics.native')>,
  SameTypes<typeof import('./updates'), typeof import('./updates.native')>,
];

test('no phone module goes without a look at its twin', () => {
  const comparisons = readFileSync(__filename, 'utf8');
  const phoneModules = readdirSync(__dirname)
    .filter((file) => file.includes('.native.'))
    .map((file) => file.slice(0, file.lastIndexOf('.')));
  expect(phoneModules.filter((name) => !comparisons.includes(`'./${name}'`))).toEqual([]);
});
