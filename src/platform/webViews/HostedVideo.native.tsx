import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { HostedVideoProps } from './HostedVideo';
import { GREETING, getPlayerUrl, hearPlayer } from './hostedPlayer';

/** The player speaks to the page that holds it, which hands on what it hears. */
const createPage = (playerUrl: string) => `
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <body style="margin: 0">
  <iframe src="${playerUrl}" allow="fullscreen" style="width: 100%; height: 100vh; border: 0"></iframe>
  <script>
    const player = document.querySelector('iframe');
    player.onload = () => player.contentWindow.postMessage('${GREETING}', '*');
    addEventListener('message', ({ data }) => ReactNativeWebView.postMessage(String(data)));
  </script>`;

export function HostedVideo({ videoId, height, ...events }: HostedVideoProps) {
  const playerUrl = getPlayerUrl(videoId);
  return (
    <View style={{ height }}>
      <WebView
        // Video services refuse pages without an address.
        source={{ html: createPage(playerUrl), baseUrl: playerUrl }}
        allowsInlineMediaPlayback
        allowsFullscreenVideo
        scrollEnabled={false}
        onMessage={({ nativeEvent }) => hearPlayer(nativeEvent.data, events)}
      />
    </View>
  );
}
