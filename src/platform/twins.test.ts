import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { expect, test } from 'vitest';

type SameTypes<Browser, Phone extends Browser> = [Browser, Phone];

/** For props that are passed on to React Native, whose types differ between browser and phone. */
type SameNames<Browser, Phone extends Record<keyof Browser, unknown>> = [Browser, Phone];

/**
 * The app is compiled against the browser's modules only. Here the compiler checks that each phone
 * module has the same types.
 */
export type Twins = [
  SameTypes<typeof import('./input/AboveKeyboard'), typeof import('./input/AboveKeyboard.native')>,
  SameTypes<typeof import('./motion/FadeIn'), typeof import('./motion/FadeIn.native')>,
  SameTypes<
    typeof import('./webViews/HostedVideo'),
    typeof import('./webViews/HostedVideo.native')
  >,
  SameTypes<typeof import('./windows/ModalWindow'), typeof import('./windows/ModalWindow.native')>,
  SameTypes<typeof import('./windows/NoticeLayer'), typeof import('./windows/NoticeLayer.native')>,
  SameTypes<
    typeof import('./windows/PrivacyCover'),
    typeof import('./windows/PrivacyCover.native')
  >,
  SameNames<typeof import('./input/PullToRefresh'), typeof import('./input/PullToRefresh.native')>,
  SameTypes<typeof import('./motion/ShimmerSweep'), typeof import('./motion/ShimmerSweep.native')>,
  SameTypes<
    typeof import('./motion/VectorAnimation'),
    typeof import('./motion/VectorAnimation.native')
  >,
  SameTypes<
    typeof import('./webViews/WebPageView'),
    typeof import('./webViews/WebPageView.native')
  >,
  SameTypes<
    typeof import('./lifecycle/beginDrawing'),
    typeof import('./lifecycle/beginDrawing.native')
  >,
  SameTypes<typeof import('./addresses'), typeof import('./addresses.native')>,
  SameNames<
    typeof import('./accessibility/adjustable'),
    typeof import('./accessibility/adjustable.native')
  >,
  SameTypes<
    typeof import('./motion/animationDriver'),
    typeof import('./motion/animationDriver.native')
  >,
  SameTypes<typeof import('./reports/attribution'), typeof import('./reports/attribution.native')>,
  SameTypes<typeof import('./input/backButton'), typeof import('./input/backButton.native')>,
  SameTypes<typeof import('./device/battery'), typeof import('./device/battery.native')>,
  SameTypes<typeof import('./device/biometrics'), typeof import('./device/biometrics.native')>,
  SameTypes<typeof import('./otherApps/checkout'), typeof import('./otherApps/checkout.native')>,
  SameTypes<
    typeof import('./accessibility/chosenState'),
    typeof import('./accessibility/chosenState.native')
  >,
  SameTypes<typeof import('./otherApps/clipboard'), typeof import('./otherApps/clipboard.native')>,
  SameTypes<typeof import('./device/connectivity'), typeof import('./device/connectivity.native')>,
  SameTypes<typeof import('./storage/cookies'), typeof import('./storage/cookies.native')>,
  SameTypes<
    typeof import('./reports/crashReports'),
    typeof import('./reports/crashReports.native')
  >,
  SameTypes<typeof import('./motion/departure'), typeof import('./motion/departure.native')>,
  SameTypes<typeof import('./device/device'), typeof import('./device/device.native')>,
  SameTypes<
    typeof import('./reports/errorReports'),
    typeof import('./reports/errorReports.native')
  >,
  SameTypes<typeof import('./files/filePicker'), typeof import('./files/filePicker.native')>,
  SameTypes<
    typeof import('./accessibility/fieldMessage'),
    typeof import('./accessibility/fieldMessage.native')
  >,
  SameTypes<
    typeof import('./reports/firebaseAnalytics'),
    typeof import('./reports/firebaseAnalytics.native')
  >,
  SameTypes<typeof import('./files/formFile'), typeof import('./files/formFile.native')>,
  SameTypes<
    typeof import('./otherApps/googleSignIn'),
    typeof import('./otherApps/googleSignIn.native')
  >,
  SameTypes<typeof import('./device/haptics'), typeof import('./device/haptics.native')>,
  SameTypes<
    typeof import('./storage/keyValueStore'),
    typeof import('./storage/keyValueStore.native')
  >,
  SameTypes<typeof import('./input/keyboard'), typeof import('./input/keyboard.native')>,
  SameNames<
    typeof import('./accessibility/keyboardFocus'),
    typeof import('./accessibility/keyboardFocus.native')
  >,
  SameTypes<typeof import('./lifecycle/launchUrl'), typeof import('./lifecycle/launchUrl.native')>,
  SameTypes<typeof import('./os'), typeof import('./os.native')>,
  SameTypes<typeof import('./storage/otherTabs'), typeof import('./storage/otherTabs.native')>,
  SameTypes<typeof import('./lifecycle/pageExit'), typeof import('./lifecycle/pageExit.native')>,
  SameTypes<
    typeof import('./reports/performanceTraces'),
    typeof import('./reports/performanceTraces.native')
  >,
  SameTypes<
    typeof import('./otherApps/phoneNumberHint'),
    typeof import('./otherApps/phoneNumberHint.native')
  >,
  SameTypes<typeof import('./pushMessages'), typeof import('./pushMessages.native')>,
  SameTypes<
    typeof import('./lifecycle/quickActions'),
    typeof import('./lifecycle/quickActions.native')
  >,
  SameTypes<
    typeof import('./motion/reducedMotion'),
    typeof import('./motion/reducedMotion.native')
  >,
  SameTypes<typeof import('./remoteConfig'), typeof import('./remoteConfig.native')>,
  SameTypes<typeof import('./lifecycle/restart'), typeof import('./lifecycle/restart.native')>,
  SameTypes<typeof import('./otherApps/review'), typeof import('./otherApps/review.native')>,
  SameTypes<typeof import('./files/saveTextFile'), typeof import('./files/saveTextFile.native')>,
  SameTypes<
    typeof import('./device/screenCapture'),
    typeof import('./device/screenCapture.native')
  >,
  SameTypes<
    typeof import('./accessibility/pageTitle'),
    typeof import('./accessibility/pageTitle.native')
  >,
  SameNames<
    typeof import('./accessibility/screenFocus'),
    typeof import('./accessibility/screenFocus.native')
  >,
  SameTypes<typeof import('./device/secureRandom'), typeof import('./device/secureRandom.native')>,
  SameTypes<typeof import('./otherApps/share'), typeof import('./otherApps/share.native')>,
  SameTypes<typeof import('./input/secondTap'), typeof import('./input/secondTap.native')>,
  SameTypes<typeof import('./input/selectText'), typeof import('./input/selectText.native')>,
  SameTypes<
    typeof import('./input/sidewaysSwipes'),
    typeof import('./input/sidewaysSwipes.native')
  >,
  SameTypes<
    typeof import('./input/stickyListCell'),
    typeof import('./input/stickyListCell.native')
  >,
  SameTypes<
    typeof import('./lifecycle/SplashPicture'),
    typeof import('./lifecycle/SplashPicture.native')
  >,
  SameTypes<typeof import('./lifecycle/splash'), typeof import('./lifecycle/splash.native')>,
  SameTypes<
    typeof import('./lifecycle/storeUpdates'),
    typeof import('./lifecycle/storeUpdates.native')
  >,
  SameTypes<
    typeof import('./reports/trackingPermission'),
    typeof import('./reports/trackingPermission.native')
  >,
  SameNames<
    typeof import('./device/windowMetrics'),
    typeof import('./device/windowMetrics.native')
  >,
  SameTypes<typeof import('./lifecycle/updates'), typeof import('./lifecycle/updates.native')>,
];

test('no phone module goes without a look at its twin', () => {
  const comparisons = readFileSync(__filename, 'utf8');
  const phoneModules = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
    .map((file) => file.replaceAll(path.sep, '/'))
    .filter((file) => file.includes('.native.'))
    .map((file) => file.slice(0, file.lastIndexOf('.')));
  expect(phoneModules.filter((name) => !comparisons.includes(`'./${name}'`))).toEqual([]);
});
