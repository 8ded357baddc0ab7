import { hapticVibrate } from '#/platform/device/haptics';
import { copyText } from '#/platform/otherApps/clipboard';
import { shareText } from '#/platform/otherApps/share';

type BridgeActions = { close: () => void; showHeader: (isShown: boolean) => void };

type BridgeMessage = { eventType?: string; data?: unknown };

function share(data: unknown) {
  const { title, url } = (data ?? {}) as { title?: string; url?: string };
  // A sheet that is left without sharing is no failure.
  if (title && url) shareText(`${title} ${url}`).catch(() => {});
}

/** Does what a page asks of the app around it. Rejects when the page doesn't make sense. */
export async function handleBridgeMessage(text: string, actions: BridgeActions) {
  if (!text) return;
  const { eventType, data }: BridgeMessage = JSON.parse(text) ?? {};
  switch (eventType) {
    case 'EXIT':
      return actions.close();
    case 'HIDE_HEADER':
      return actions.showHeader(false);
    case 'SHOW_HEADER':
      return actions.showHeader(true);
    case 'SHARE':
      return share(data);
    case 'COPY':
      await copyText(typeof data === 'string' ? data : '');
      return hapticVibrate();
  }
}
