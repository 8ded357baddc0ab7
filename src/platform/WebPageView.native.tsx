/*
 * Shows a web page in the platform's web view and unpacks its native events into the plain values
 * that the props expect. A given cookie goes out as a header with the request for `url`, and
 * downloads and failures are reported here too.
 */
import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageViewProps } from './WebPageView';

export function WebPageView(props: WebPageViewProps) {
  const { url, cookie, loader, onProgress, onNavigate, onMessage, onDownload, onFailure } = props;
  const webView = useRef<WebView>(null);

  // Gives the parent `goBack` alone, not the whole web view; before the view mounts it does
  // nothing.
  useImperativeHandle(props.ref, () => ({ goBack: () => webView.current?.goBack() }));

  return (
    <WebView
      ref={webView}
      source={{ uri: url, headers: cookie ? { Cookie: cookie } : undefined }}
      startInLoadingState
      renderLoading={loader ? () => <>{loader}</> : undefined}
      onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
      onNavigationStateChange={onNavigate}
      onMessage={({ nativeEvent }) =>
        onMessage({ text: nativeEvent.data, pageUrl: nativeEvent.url })
      }
      onFileDownload={({ nativeEvent }) => onDownload(nativeEvent.downloadUrl)}
      onError={onFailure}
      androidLayerType="hardware"
      allowsBackForwardNavigationGestures
      style={{ minHeight: 200, opacity: 0.99 }}
      testID={props.testID}
    />
  );
}
