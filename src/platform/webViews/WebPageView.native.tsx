import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { os } from '../os';
import type { WebPageViewProps } from './WebPageView';

/** The page checks its own origin, since it may have changed since it last told its address. */
function writeDelivery(text: string, origin: string) {
  return `if (location.origin === ${JSON.stringify(origin)}) {
    const data = ${JSON.stringify(text)};
    document.dispatchEvent(new MessageEvent('message', { data, bubbles: true }));
  }
  true;`;
}

export function WebPageView(props: WebPageViewProps) {
  const { url, cookie, loader, script, canOpen } = props;
  const { onProgress, onNavigate, onMessage, onDownload, onFailure } = props;
  const webView = useRef<WebView>(null);

  useImperativeHandle(props.ref, () => ({
    goBack: () => webView.current?.goBack(),
    postMessage: (text, origin) => webView.current?.injectJavaScript(writeDelivery(text, origin)),
  }));

  return (
    <WebView
      ref={webView}
      source={{ uri: url, headers: cookie ? { Cookie: cookie } : undefined }}
      sharedCookiesEnabled={props.sharesCookies}
      // On Android this would delete the app's own session.
      incognito={os === 'ios' && props.sharesCookies}
      startInLoadingState
      renderLoading={loader ? () => <>{loader}</> : undefined}
      injectedJavaScript={script}
      onShouldStartLoadWithRequest={
        canOpen && ((request) => !request.isTopFrame || canOpen(request.url))
      }
      onLoadProgress={({ nativeEvent }) => onProgress?.(nativeEvent.progress)}
      onNavigationStateChange={onNavigate}
      onMessage={({ nativeEvent }) =>
        onMessage({ text: nativeEvent.data, pageUrl: nativeEvent.url })
      }
      onFileDownload={({ nativeEvent }) => onDownload(nativeEvent.downloadUrl)}
      onError={onFailure}
      onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && onFailure?.()}
      androidLayerType="hardware"
      allowsBackForwardNavigationGestures
      style={{ minHeight: 200, opacity: 0.99 }}
      testID={props.testID}
    />
  );
}
