/*
 * Hosts the onboarding site in a web view and decides what is shown around it. The cookie is read
 * once the app is idle, the page is mounted with it, and the state then goes from loading to open
 * or failed. Messages from the page go to the onboarding bridge, which can answer through
 * `tellPage`. Visited addresses go through `followPage`, whose result sets the colour, the insets
 * and what Back does. A failure unmounts the page and offers to leave or to retry.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import AuthStorage from '#/core/store/AuthStorage';
import { whenJarIsFree } from '#/core/store/cookieJar';
import { isPageOf, isWebAddress } from '#/core/urls/sites';
import { EASY_ONBOARDING_URL, EASY_SIGNUP_URL } from '#/core/urls/urls';
import { useTranslation } from '#/i18n/i18n';
import { buildConfig } from '#/platform/buildConfig';
import { AboveKeyboard } from '#/platform/input/AboveKeyboard';
import { useBackPress } from '#/platform/input/useBackPress';
import { openUrl } from '#/platform/otherApps/openUrl';
import { type WebPage, WebPageView } from '#/platform/webViews/WebPageView';
import { whenIdle } from '#/platform/whenIdle';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Error } from '#/shared/components/placeholders/Error';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { SafeAreaView } from '#/shared/components/surface/SafeAreaView';
import { testId } from '#/shared/theme/testIds';
import { followPage, type PageLook } from './pageLook';
import { useOnboardingBridge } from './useOnboardingBridge';

/** After this time the app offers to leave a page that doesn't load. */
const LONGEST_LOADING_MS = 30_000;

const DARK = 'rgba(14, 28, 54, 1)';
const LIGHT = 'rgba(255, 255, 255, 1)';

const TO_THE_EDGES = { top: 'never', right: 'never', bottom: 'never', left: 'never' } as const;
const INSIDE_THE_EDGES = { bottom: 'always' } as const;

/** Makes a page behave like a part of the app, and tells it what the app can do. */
const PAGE_SCRIPT = `
  document.body.style.webkitUserSelect = 'none';
  document.body.style.userSelect = 'none';
  window.mobileAppConfig = { isDigilockerSupported: true };
  true;`;

function download(url: string) {
  // The page chooses the address, so anything but a web address is dropped here, without a report.
  if (!isWebAddress(url)) return;
  openUrl(url).catch((error) =>
    captureError(error, {
      rank: ErrorRank.P1,
      tags: { module: 'OnboardingWebview', origin: 'onFileDownload' },
    }),
  );
}

function SiteLoader() {
  return (
    <View flex={1} alignItems="center" justifyContent="center">
      <Spinner color="primary.500" />
    </View>
  );
}

function SiteFailure({ onBack, onRetry }: { onBack: () => void; onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <View flex={1} backgroundColor="background.200">
      <Header hasShadow={false} onBack={onBack} />
      <Error description={t('error.subHeading')} onRetry={onRetry} />
    </View>
  );
}

/** The company's web pages on which merchants sign up, or go on with their activation. */
export function OnboardingWebview() {
  const { navigate } = useAppNavigation();
  const { isUserSigningUp = false } = useAppRoute<'OnboardingWebView'>().params ?? {};
  const webPage = useRef<WebPage>(null);
  // `undefined` means not read yet, and keeps the page from being mounted. `null` means that there
  // is no cookie, and the page opens without one.
  const [cookie, setCookie] = useState<string | null>();
  const [siteState, setSiteState] = useState<'loading' | 'open' | 'failed'>('loading');
  const [look, setLook] = useState<PageLook>({
    isWelcome: isUserSigningUp,
    isAfterPapers: true,
    isOffSite: false,
  });
  const { handleMessage, leave, isClosing, hasNewHandle } = useOnboardingBridge({
    isUserSigningUp,
    tellPage,
  });
  // A new handle alone doesn't turn the screen dark; the page must also be one that comes after
  // the papers.
  const color = look.isWelcome || (look.isAfterPapers && hasNewHandle) ? DARK : LIGHT;

  function tellPage(eventType: string, data: unknown) {
    // Only the origin is passed as the receiver, without path or query. While no page is mounted
    // the ref is empty and the message is lost.
    const { origin } = new URL(buildConfig.ONBOARDING_SITE_URL);
    webPage.current?.postMessage(JSON.stringify({ eventType, data }), origin);
  }

  /** The cookies are read only once, because new ones would reload the page and lose what was typed. */
  const readCookie = () => {
    // One handler covers a failure of either step. The cookie then stays `undefined`, which tells
    // `retry` to read it again.
    whenJarIsFree()
      .then(AuthStorage.getCookie)
      .then(setCookie, () => setSiteState('failed'));
  };

  // As an effect event it needn't be a dependency, so the effect below runs on mount alone.
  const open = useEffectEvent(readCookie);
  useEffect(() => {
    // The page loads once the screen is open, which would stutter otherwise.
    whenIdle(() => open());
  }, []);

  const retry = () => {
    setSiteState('loading');
    // If the cookie is known, leaving the failed state is enough: the page was unmounted by the
    // failure and is now mounted afresh.
    if (cookie === undefined) readCookie();
  };

  // Only the site closes this screen, when it has nowhere to go back to itself.
  useBackPress(() => {
    // A page that hasn't opened can't answer `BACK`, so the app leaves by itself. A foreign page
    // wouldn't know the message, so there the history is used.
    if (siteState !== 'open') leave();
    else if (look.isOffSite) webPage.current?.goBack();
    else tellPage('BACK', null);
    // The press counts as handled in every case, so the navigation doesn't close the screen as
    // well. Without focus the screen doesn't listen, and a screen above it gets the press.
    return true;
  }, useIsFocused());

  useEffect(() => {
    if (siteState !== 'loading') return undefined;
    // The time includes the wait for the cookie. Any change of state clears the timer, and a retry
    // starts it again from zero.
    const timer = setTimeout(() => setSiteState('failed'), LONGEST_LOADING_MS);
    return () => clearTimeout(timer);
  }, [siteState]);

  const handleProgress = (progress: number) => {
    // Phones may tell of a failure first, and then that the page has loaded.
    if (progress === 1) setSiteState((state) => (state === 'loading' ? 'open' : state));
  };

  const canOpen = (url: string) => {
    const isWebsite = isPageOf(url, buildConfig.WEBSITE_URL);
    if (isWebsite) navigate(RouteNames.WEBVIEW, { url, from: AppScreenNames.EASY_SIGNUP });
    // `false` keeps the website from loading here, so the onboarding page stays where it was.
    // Other addresses, foreign ones included, load in this view.
    return !isWebsite;
  };

  // While the screen is closing, the spinner covers the page instead of replacing it, so the page
  // stays mounted until the end.
  return (
    <SafeAreaView color={color} forceInset={look.isWelcome ? TO_THE_EDGES : INSIDE_THE_EDGES}>
      <StatusBar barStyle="dark-content" />
      <AboveKeyboard>
        <View flex={1} testID={testId('onboarding-webview-container')}>
          {siteState === 'failed' && <SiteFailure onBack={leave} onRetry={retry} />}
          {cookie !== undefined && siteState !== 'failed' && (
            <WebPageView
              ref={webPage}
              url={isUserSigningUp ? EASY_SIGNUP_URL : EASY_ONBOARDING_URL}
              cookie={cookie ?? undefined}
              sharesCookies
              script={PAGE_SCRIPT}
              loader={<SiteLoader />}
              canOpen={canOpen}
              onProgress={handleProgress}
              onNavigate={({ url }) => setLook((current) => followPage(current, url))}
              onMessage={handleMessage}
              onDownload={download}
              onFailure={() => setSiteState('failed')}
              testID={testId('onboarding-webview')}
            />
          )}
          {isClosing && (
            <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]}>
              <SiteLoader />
            </View>
          )}
        </View>
      </AboveKeyboard>
    </SafeAreaView>
  );
}
