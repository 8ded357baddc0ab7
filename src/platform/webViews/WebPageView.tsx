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

export type WebPageState = {
  /** Browsers keep another site's address to themselves; it is empty then. */
  url: string;
  title: string;
  canGoBack: boolean;
};

export type WebPageMessage = { text: string; pageUrl: string };

export type WebPage = {
  goBack: () => void;
  /** Speaks to the page, unless it comes from elsewhere. */
  postMessage: (text: string, origin: string) => void;
};

export type WebPageViewProps = {
  url: string;
  /** The session's cookies; a browser sends its own. */
  cookie?: string;
  /**
   * Gives the page the app's cookies and the app the page's, and keeps nothing of the page once it
   * closes. Only iPhones keep the two apart.
   */
  sharesCookies?: boolean;
  /** Drawn over the page until it has loaded. */
  loader?: ReactNode;
  /** Runs in each page once that has loaded. */
  script?: string;
  /** Whether the page that a link names may take the place of this one. */
  canOpen?: (url: string) => boolean;
  /** From 0 to 1. */
  onProgress?: (progress: number) => void;
  onNavigate: (state: WebPageState) => void;
  onMessage: (message: WebPageMessage) => void;
  /** Only iPhones hand downloads to the app. */
  onDownload: (url: string) => void;
  /** The page can't be loaded. Browsers tell that only of pages that come from where the app does. */
  onFailure?: () => void;
  ref?: Ref<WebPage>;
  testID?: string;
};

const STARTED = 0.3;

/** All that pages need, and not the right to take the app's own place in the window. */
const PAGE_RIGHTS =
  'allow-scripts allow-same-origin allow-forms allow-popups allow-modals allow-downloads';

/** The page inside, unless another site serves it: a browser hides that. */
function getPage({ contentWindow }: HTMLIFrameElement) {
  try {
    return contentWindow?.document;
  } catch {
    return undefined;
  }
}

/**
 * Whether the page failed to load: the frame then holds a page of the browser's own, or an error of
 * the server.
 */
function isMissing(page: Document | null | undefined, url: string) {
  if (!page) return new URL(url, location.href).origin === location.origin;
  const visits = page.defaultView?.performance.getEntriesByType('navigation') ?? [];
  return (visits as PerformanceNavigationTiming[]).some(
    ({ responseStatus }) => responseStatus >= 500,
  );
}

function runScript(page: Document, script: string) {
  page.head.append(Object.assign(page.createElement('script'), { textContent: script }));
}

/** A browser asks nobody before a frame moves on, so the links are watched. */
function watchLinks(page: Document, canOpen: (url: string) => boolean) {
  page.addEventListener('click', (event) => {
    const link = (event.target as Element).closest('a');
    if (link?.href && !canOpen(link.href)) event.preventDefault();
  });
}

/** A web page inside the app, with the way by which it speaks to the app. */
export function WebPageView(props: WebPageViewProps) {
  const { url, loader, script, canOpen, onProgress, onNavigate, onMessage, onFailure } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const visitedPages = useRef<string[]>([]);
  const [isLoading, setIsLoading] = useState(true);

  useImperativeHandle(props.ref, () => ({
    goBack() {
      // The frame's history is part of the window's, and can't be reached directly on another
      // site's page.
      if (visitedPages.current.length > 1) history.back();
    },
    postMessage: (text, origin) => frame.current?.contentWindow?.postMessage(text, origin),
  }));

  const handleStart = useEffectEvent(() => onProgress?.(STARTED));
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
    onProgress?.(1);
    const page = frame.current && getPage(frame.current);
    if (visitedPages.current.length === 0 && isMissing(page, url)) return onFailure?.();
    if (page && script) runScript(page, script);
    if (page && canOpen) watchLinks(page, canOpen);

    const { URL: address, title } = page ?? { URL: '', title: '' };
    const pages = visitedPages.current;
    // The browser's Back moves the page without this component's `goBack`.
    if (pages.at(-2) === address) pages.pop();
    else if (pages.at(-1) !== address) pages.push(address);
    onNavigate({ url: address, title, canGoBack: pages.length > 1 });
  };

  return (
    <View style={styles.page} testID={props.testID}>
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
