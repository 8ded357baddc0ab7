import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';

export type WebPageState = { url: string; title: string; canGoBack: boolean };

export type WebPageMessage = { text: string; pageUrl: string };

export type WebPageViewProps = {
  url: string;
  /** The session's cookies; a browser sends its own. */
  cookie?: string;
  /** Drawn over the page until it has loaded. */
  loader?: ReactNode;
  /** From 0 to 1. */
  onProgress: (progress: number) => void;
  onNavigate: (state: WebPageState) => void;
  onMessage: (message: WebPageMessage) => void;
  /** Only iPhones hand downloads to the app. */
  onDownload: (url: string) => void;
  /** The page can't be loaded. Browsers keep that to themselves. */
  onFailure: () => void;
  ref?: Ref<{ goBack: () => void }>;
  testID?: string;
};

const STARTED = 0.3;

/** All that pages need, and not the right to take the app's own place in the window. */
const PAGE_RIGHTS =
  'allow-scripts allow-same-origin allow-forms allow-popups allow-modals allow-downloads';

/** The page's own address and title, which a browser hides when another site serves it. */
function readPage({ contentWindow }: HTMLIFrameElement) {
  try {
    const page = contentWindow?.document;
    return page && { url: page.URL, title: page.title };
  } catch {
    return undefined;
  }
}

/** A web page inside the app, with the way by which it speaks to the app. */
export function WebPageView(props: WebPageViewProps) {
  const { url, loader, onProgress, onNavigate, onMessage, ref, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const visitedPages = useRef<string[]>([]);
  const [isLoading, setIsLoading] = useState(true);

  useImperativeHandle(ref, () => ({
    goBack: () => frame.current?.contentWindow?.history.back(),
  }));

  const handleStart = useEffectEvent(() => onProgress(STARTED));
  const handleMessage = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (!frame.current || source !== frame.current.contentWindow) return;
    if (typeof data === 'string') onMessage({ text: data, pageUrl: origin });
  });

  useEffect(() => {
    handleStart();
    const listen = (event: MessageEvent) => handleMessage(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  const handleLoad = () => {
    setIsLoading(false);
    onProgress(1);
    const page = frame.current && readPage(frame.current);
    if (!page) return;
    const pages = visitedPages.current;
    // The browser's own Back moves the page without asking the app.
    if (pages.at(-2) === page.url) pages.pop();
    else if (pages.at(-1) !== page.url) pages.push(page.url);
    onNavigate({ ...page, canGoBack: pages.length > 1 });
  };

  return (
    <View style={styles.page} testID={testID}>
      <iframe
        ref={frame}
        src={url}
        title="Web page"
        sandbox={PAGE_RIGHTS}
        onLoad={handleLoad}
        style={styles.frame}
      />
      {isLoading && loader && <View style={StyleSheet.absoluteFill}>{loader}</View>}
    </View>
  );
}

const styles = {
  page: { flex: 1 },
  frame: { flex: 1, width: '100%', height: '100%', border: 'none' },
} as const;
