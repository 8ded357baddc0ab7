import { setTimeout as pause } from 'node:timers/promises';
import { vi } from 'vitest';
import type { AppRun } from './appRun';
import type { View } from './fabric';

const readText = ({ props, children }: View): string =>
  typeof props.text === 'string' ? props.text : children.map(readText).join('');

const isText = ({ viewName }: View) => viewName === 'RCTText';

const holds = (view: View, other: View): boolean =>
  view.tag === other.tag || view.children.some((child) => holds(child, other));

/** What a person does with a phone. */
export function createScreen(getApp: () => AppRun, faults: string[]) {
  /** The last one drawn lies on top. */
  const find = (fits: (view: View) => boolean) => getApp().listViews().findLast(fits);

  const readTexts = () => getApp().listViews().filter(isText).map(readText);

  const waitFor = (what: string, fits: (view: View) => boolean) =>
    vi.waitFor(
      () => {
        const view = find(fits);
        if (view) return view;
        throw new Error(
          [`${what} isn't on the screen, but:`, ...readTexts(), ...faults].join('\n'),
        );
      },
      { timeout: 10_000, interval: 20 },
    );

  /** Waits for what has this text or label. */
  function see(name: string | RegExp) {
    const isNamed = (text: unknown) =>
      name instanceof RegExp ? name.test(String(text)) : text === name;
    return waitFor(
      String(name),
      (view) => isNamed(view.props.accessibilityLabel) || (isText(view) && isNamed(readText(view))),
    );
  }

  const isInDisabled = (content: View) =>
    getApp()
      .listViews()
      .some((view) => {
        const state = view.props.accessibilityState as { disabled?: boolean } | undefined;
        return state?.disabled && holds(view, content);
      });

  return {
    see,
    readTexts,
    isDisabled: async (name: string) => isInDisabled(await see(name)),

    async press(name: string) {
      let view = await see(name);
      // A person waits for a button that is busy.
      while (isInDisabled(view)) {
        await pause(20);
        view = await see(name);
      }
      const touch = { identifier: 0, pageX: 0, pageY: 0, timestamp: 0, target: view.tag };
      getApp().send(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
      getApp().send(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    },

    async type(name: string, text: string) {
      getApp().send(await see(name), 'topChange', { text, eventCount: 1 });
      // A person needs longer than the app takes to draw.
      await pause(20);
    },

    /** Flings the list with this id: 0 is its start, and 1 its end. */
    async fling(testID: string, part: number) {
      const list = await waitFor(testID, ({ props }) => props.testID === testID);
      getApp().scroll(list, part);
      await pause(20);
    },

    count: (testID: RegExp) =>
      getApp()
        .listViews()
        .filter(({ props }) => testID.test(String(props.testID))).length,

    /** An iPhone takes the last screen away by itself, and tells the app afterwards. */
    async swipeBack() {
      const screen = await waitFor('A screen', ({ viewName }) => viewName === 'RNSScreen');
      getApp().send(screen, 'topDismissed', { dismissCount: 1 });
    },

    find,
    waitFor,
  };
}
