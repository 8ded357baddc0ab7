/*
 * Shows the web page named by the route's params under a native header. The session's cookie is
 * read first if the page needs it; then the page reports progress, navigation, messages and
 * failures, which become state that the header draws from. Messages from company pages go to the
 * bridge, which can close the screen or hide the header. The back button walks the page's own
 * history before it leaves the screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useEffect, useRef, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { isWebAddress } from '#/core/urls/sites';
import { useTranslation } from '#/i18n/i18n';
import { useBackPress } from '#/platform/input/useBackPress';
import { os } from '#/platform/os';
import { openUrl } from '#/platform/otherApps/openUrl';
import {
  type WebPage,
  type WebPageMessage,
  type WebPageState,
  WebPageView,
} from '#/platform/webViews/WebPageView';
import { View } from '#/quarl/old/View';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Error } from '#/shared/components/placeholders/Error';
import { testId } from '#/shared/theme/testIds';
import { handleBridgeMessage } from './bridge';
import { isCompanyPage, needsSessionCookie } from './companyPages';
import { useCookie } from './useCookie';
import { WebViewHeader, type WebViewHeaderProps } from './WebViewHeader';

type WebViewProps = {
  isDarkHeader?: boolean;
  /** Drawn until the page has loaded. */
  showLoader?: ReactNode;
  /**
   * Replaces the standard header; it receives the same title, address, progress and close handler.
   */
  HeaderComponent?: ComponentType<WebViewHeaderProps>;
};

function reportFailure(error: unknown, origin: string) {
  captureError(error, { rank: ErrorRank.P1, tags: { module: 'WebView', origin } });
}

/**
 * An address that isWebAddress turns down is ignored without a report; a failure to open one is
 * reported.
 */
function download(url: string) {
  if (isWebAddress(url)) openUrl(url).catch((error) => reportFailure(error, 'onFileDownload'));
}

/** Shows one of the company's web pages, which can speak to the app around it. */
export function WebView({
  isDarkHeader = false,
  showLoader,
  HeaderComponent = WebViewHeader,
}: WebViewProps) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { params } = useAppRoute<'WebView'>();
  const { url, title, from = AppScreenNames.WEBVIEW, headerConfig = {} } = params;
  const { isUrlVisible = true, isTitleFixed = false, isVisible = true } = headerConfig;
  const { cookie, isReading, renewCookie } = useCookie();
  const webPage = useRef<WebPage>(null);
  // Zero stands for no progress to show, before loading and after it: 0.4 is kept as 0.4, but a
  // finished 1 is put back to 0.
  const [progress, setProgress] = useState(0);
  // What the page itself last reported, starting from the params until it does. The url from the
  // params stays what the view is asked to load, so following a link changes the header without
  // loading anything anew.
  const [page, setPage] = useState<WebPageState>({ url, title: title ?? '', canGoBack: false });
  // The params give only the starting value. Afterwards the bridge can show or hide the header,
  // and a page that fails to load brings it back, so that there is a way to close the screen.
  const [isHeaderShown, setIsHeaderShown] = useState(isVisible);
  // Judged by the address that the screen was opened with, not by the page that the user has since
  // moved to.
  const needsCookie = needsSessionCookie(url);
  const lacksCookie = needsCookie && !cookie;

  // Depends on the params and not on the page's state, so links followed inside the page send no
  // further event.
  useEffect(() => {
    AnalyticsTracker.track({
      objectName: 'Webview',
      actionName: 'Loaded',
      screen: from,
      properties: {
        settingsTab: title,
        webviewUrl: url,
        source: os === 'ios' ? 'Webview - iOS' : 'Webview - Android',
      },
    });
  }, [title, url, from]);

  // Returns true when the press was spent on the page's history, and false at its first entry,
  // where there is nothing to go back to. The focus flag ties this to the time that the screen is
  // in front.
  useBackPress(() => {
    if (page.canGoBack) webPage.current?.goBack();
    return page.canGoBack;
  }, useIsFocused());

  const close = () => {
    AnalyticsTracker.track({
      objectName: 'Webview',
      actionName: 'Closed',
      screen: from,
      properties: { settingsTab: title },
    });
    // Leaves the screen altogether, however far the user has gone within the page; both the header
    // and the bridge close it this way.
    goBack();
  };

  const handleNavigate = (next: WebPageState) => {
    // An empty title would blank the header, so the current one stays. With 'Reports' fixed, a
    // page titled 'Login' changes the address and canGoBack but not the title.
    const keepsTitle = isTitleFixed || !next.title;
    setPage((current) => ({
      ...next,
      url: next.url || current.url,
      title: keepsTitle ? current.title : next.title,
    }));
  };

  const handleMessage = ({ text, pageUrl }: WebPageMessage) => {
    // Checks the page that sent the message, not the address first opened, because the view may
    // have moved to another site since.
    if (!isCompanyPage(pageUrl)) return;
    // The handler gets just these two ways to act on the screen; if it rejects, the error is
    // reported and the page stays open.
    handleBridgeMessage(text, { close, showHeader: setIsHeaderShown }).catch((error) =>
      reportFailure(error, 'onMessage'),
    );
  };

  // While the cookie is being read, neither the error nor the page is drawn, even for a page that
  // needs no cookie. Afterwards exactly one of them is: the error if a needed cookie is missing,
  // with a retry that renews it, and the page otherwise. The cookie is handed over only for
  // addresses that need it.
  return (
    <SafeAreaView color="background.200" forceInset={{ top: isDarkHeader ? 'never' : 'always' }}>
      <StatusBar barStyle={isDarkHeader ? 'light-content' : 'dark-content'} />
      <View flex={1} testID={testId('webview-container')}>
        {/* A page that can't load without the session's cookie has no close button, so the header
            shows one. */}
        {(isHeaderShown || lacksCookie) && (
          <HeaderComponent
            title={page.title}
            url={isUrlVisible ? page.url : undefined}
            progress={progress}
            onClose={close}
          />
        )}
        {lacksCookie && !isReading && (
          <Error description={t('error.subHeading')} onRetry={renewCookie} />
        )}
        {!lacksCookie && !isReading && (
          <WebPageView
            ref={webPage}
            url={url}
            cookie={needsCookie ? cookie : undefined}
            sharesCookies={needsCookie}
            loader={showLoader}
            onProgress={(fraction) => setProgress(fraction === 1 ? 0 : fraction)}
            onNavigate={handleNavigate}
            onMessage={handleMessage}
            onDownload={download}
            onFailure={() => setIsHeaderShown(true)}
            testID={testId('native-webview')}
          />
        )}
      </View>
    </SafeAreaView>
  );
}
