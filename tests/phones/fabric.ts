import type { Os } from './packageSources';
import { createWindows, isWindow } from './windows';

/** A view as React Native's renderer makes it. */
export type View = {
  tag: number;
  viewName: string;
  props: Record<string, unknown>;
  /** React's own name for it, which events are sent to. */
  handle: object;
  children: View[];
};

type Dispatch = (handle: object, event: string, payload: object) => void;
type OnMeasured = (...sizes: number[]) => void;

export const SCREEN = { width: 390, height: 844 };
const ROW_HEIGHT = 48;

/** What the system draws over the app at the screen's edges. */
export const WINDOW_METRICS = {
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
  frame: { x: 0, y: 0, ...SCREEN },
};

/** Events' weights, as the renderer expects them. */
const PRIORITIES = {
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268_435_456,
  unstable_getCurrentEventPriority: () => 32,
};

const changeProps = (view: View, props: object) => ({
  ...view,
  props: { ...view.props, ...props },
});

const isDisplayed = ({ props }: View) => props.display !== 'none';

const listWindows = (views: View[]): View[] =>
  views
    .filter(isDisplayed)
    .flatMap((view) => [...(isWindow(view) ? [view] : []), ...listWindows(view.children)]);

/** The views that a user can see or hear, without those in other windows. */
const listContent = (views: View[]): View[] =>
  views
    .filter((view) => isDisplayed(view) && !view.props.accessibilityElementsHidden)
    .filter((view) => !isWindow(view))
    .flatMap((view) => [view, ...listContent(view.children)]);

type FabricOptions = {
  os: Os;
  later: (work: () => void, ms?: number) => void;
  onFault: (fault: string) => void;
};

const isScroll = ({ viewName }: View) => viewName.endsWith('ScrollView');

/** What scrolls is as high as all that stands in it, one below the other. */
function getHeight(view: View, isScrolled = false): number {
  if (typeof view.props.height === 'number') return view.props.height;
  if (isScrolled) return view.children.reduce((sum, child) => sum + getHeight(child), 0);
  return isScroll(view) ? SCREEN.height : ROW_HEIGHT;
}

/** Keeps the tree of views that the renderer commits. Nothing is drawn, and sizes are simple. */
export function createFabric({ os, later, onFault }: FabricOptions) {
  let roots: View[] = [];
  let dispatch: Dispatch = () => {};
  const send = (view: View, event: string, payload: object = {}) =>
    dispatch(view.handle, event, { target: view.tag, ...payload });
  const windows = createWindows({ os, later, send, onFault });
  const places = new WeakMap<object, string>();

  function tellNewPlaces(view: View, y = 0, isScrolled = false) {
    const { handle, viewName, props, children } = view;
    const height = getHeight(view, isScrolled);
    const place = `${y} ${height}`;
    if (places.get(handle) !== place) {
      const layout = { x: 0, y, width: SCREEN.width, height };
      if (props.onLayout) dispatch(handle, 'topLayout', { layout });
      if (viewName === 'RNCSafeAreaProvider') dispatch(handle, 'topInsetsChange', WINDOW_METRICS);
    }
    places.set(handle, place);

    let nextY = 0;
    for (const child of children) {
      tellNewPlaces(child, nextY, isScroll(view));
      if (isScrolled) nextY += getHeight(child);
    }
  }

  const measure = (_view: View, onMeasured: OnMeasured) =>
    later(() => onMeasured(0, 0, SCREEN.width, ROW_HEIGHT, 0, 0));

  return {
    manager: {
      ...PRIORITIES,
      createNode: (
        tag: number,
        viewName: string,
        _root: number,
        props: object,
        handle: object,
      ) => ({
        tag,
        viewName,
        props: { ...props },
        handle,
        children: [],
      }),
      // The renderer appends the children to each clone that has new ones.
      cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
      cloneNodeWithNewProps: changeProps,
      cloneNodeWithNewChildrenAndProps: (view: View, props: object) => ({
        ...changeProps(view, props),
        children: [],
      }),
      createChildSet: () => [],
      appendChild(parent: View, child: View) {
        parent.children.push(child);
      },
      appendChildToSet(children: View[], child: View) {
        children.push(child);
      },
      completeRoot(_root: number, views: View[]) {
        roots = views;
        windows.draw(listWindows(views));
        later(() => {
          for (const view of views) tellNewPlaces(view);
        });
      },
      registerEventHandler(handler: Dispatch) {
        dispatch = handler;
      },
      measure,
      measureInWindow: measure,
      setIsJSResponder() {},
      dispatchCommand() {},
      configureNextLayoutAnimation(_animation: object, onEnd: () => void) {
        later(onEnd);
      },
      sendAccessibilityEvent() {},
    },

    /** The views within the user's reach, in the order in which they are drawn. */
    listViews() {
      const reach = windows.getReach();
      return [
        ...(reach.isAppReached ? listContent(roots) : []),
        ...reach.windows.flatMap(({ children }) => listContent(children)),
      ];
    },

    /** Moves what scrolls; 0 is its start, and 1 its end. */
    scroll(view: View, part: number) {
      const height = Math.max(...view.children.map((child) => getHeight(child, true)));
      const y = part * Math.max(0, height - SCREEN.height);
      dispatch(view.handle, 'topScroll', {
        contentOffset: { x: 0, y },
        contentSize: { width: SCREEN.width, height },
        layoutMeasurement: SCREEN,
      });
    },

    windows,
    send,
  };
}
