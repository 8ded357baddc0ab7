import type { View } from './fabric';
import type { Os } from './packageSources';

const TRANSITION_MS = 200;

type Layer = {
  /** A view's handle, or what stands for a window of the system's own. */
  owner: object;
  isOverlay: boolean;
  isMoving: boolean;
};

type WindowsOptions = {
  os: Os;
  later: (work: () => void, ms?: number) => void;
  send: (view: View, event: string) => void;
  onFault: (fault: string) => void;
};

const isOverlay = ({ viewName }: View) => viewName === 'RNSFullWindowOverlay';
export const isWindow = (view: View) => isOverlay(view) || view.viewName === 'RCTModalHostView';

/**
 * What lies over the app's screens. iPhones are strict about windows: one that is asked for
 * while another comes or leaves never comes, and whoever sends one away on which another lies
 * sends that other one away.
 */
export function createWindows({ os, later, send, onFault }: WindowsOptions) {
  /** The lowest first. */
  let layers: Layer[] = [];
  let views: View[] = [];
  /** Each asks once, whether it comes or not. */
  const asked = new Set<object>();

  const findView = (owner: object) => views.find(({ handle }) => handle === owner);

  /** Whether it takes all touches, and all that screen readers read. */
  const isModal = ({ owner }: Layer) => {
    const view = findView(owner);
    return !view || !isOverlay(view) || view.props.accessibilityContainerViewIsModal !== false;
  };

  function move(layer: Layer, onEnd: () => void) {
    layer.isMoving = true;
    const end = () => {
      layer.isMoving = false;
      onEnd();
    };
    if (os === 'ios') later(end, TRANSITION_MS);
    else end();
  }

  /** Answers whether the window comes. */
  function open(owner: object, onOpen: () => void) {
    if (layers.some(({ isMoving }) => isMoving)) return false;
    const layer = { owner, isOverlay: false, isMoving: false };
    layers.push(layer);
    move(layer, () => {
      if (layers.some((each) => each.isOverlay && isModal(each))) {
        onFault('Nobody can tell which lies on top, the window that opens or an overlay.');
      }
      onOpen();
    });
    return true;
  }

  function close(owner: object) {
    const place = layers.findIndex((layer) => layer.owner === owner);
    if (place < 0) return;
    const upper = layers.slice(place + 1).find((layer) => !layer.isOverlay);
    const leaving = (os === 'ios' && upper) || layers[place];
    if (!leaving || leaving.isMoving) return;
    move(leaving, () => {
      layers = layers.filter((layer) => layer !== leaving);
      const view = findView(leaving.owner);
      if (view && os === 'ios') send(view, 'topDismiss');
    });
  }

  function drawOverlays() {
    const overlays = views.filter(isOverlay).map(({ handle }) => handle);
    layers = layers.filter((layer) => !layer.isOverlay || overlays.includes(layer.owner));
    for (const owner of overlays) {
      if (layers.some((layer) => layer.owner === owner)) continue;
      layers.push({ owner, isOverlay: true, isMoving: false });
    }
  }

  function drawDialogs() {
    const dialogs = views.filter((view) => !isOverlay(view) && view.props.visible !== false);
    const handles = dialogs.map(({ handle }) => handle);
    for (const handle of asked) {
      if (handles.includes(handle)) continue;
      asked.delete(handle);
      close(handle);
    }
    for (const view of dialogs) {
      if (asked.has(view.handle)) continue;
      asked.add(view.handle);
      open(view.handle, () => send(view, 'topShow'));
    }
  }

  return {
    open,
    close,

    /** Takes the window views that the app has drawn by now. */
    draw(nextViews: View[]) {
      views = nextViews;
      drawOverlays();
      drawDialogs();
    },

    /** The windows within reach, the lowest first, and whether the app's screens are. */
    getReach() {
      const lowest = layers.findLastIndex(isModal);
      const reached = layers.slice(Math.max(lowest, 0)).filter(({ isMoving }) => !isMoving);
      return {
        isAppReached: lowest < 0,
        windows: reached.flatMap(({ owner }) => findView(owner) ?? []),
      };
    },
  };
}

export type Windows = ReturnType<typeof createWindows>;
