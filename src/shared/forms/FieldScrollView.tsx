import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  type FocusEvent,
  type HostInstance,
  ScrollView,
  type ScrollViewProps,
  View,
} from 'react-native';

/** Leaves room for a field's label above it, and for its message below. */
const ROOM = 32;

export type FieldScroller = {
  /** Scrolls to a field that isn't wholly in view. */
  showField: (field: unknown) => void;
  showTop: () => void;
  /** Scrolls just as far that the part's end is in view, with so many px below it. */
  showEnd: (part: unknown, room: number) => void;
};

type FieldScrollViewProps = Omit<ScrollViewProps, 'onLayout' | 'keyboardShouldPersistTaps'> & {
  ref?: Ref<FieldScroller>;
};

const getPlace = (element: unknown) => (element as HostInstance | null)?.getBoundingClientRect?.();

/** Scrolls the fields of a page, and keeps the one with the focus in view when the keyboard opens. */
export function FieldScrollView({ ref, children, onScroll, ...scrollProps }: FieldScrollViewProps) {
  const scrollArea = useRef<ScrollView>(null);
  const page = useRef<View>(null);
  const focused = useRef<unknown>(null);
  const offset = useRef(0);

  const showField = (field: unknown) => {
    const [place, area, content] = [field, scrollArea.current, page.current].map(getPlace);
    if (!place || !area || !content) return;
    if (place.top - ROOM >= area.top && place.bottom + ROOM <= area.bottom) return;
    const y = Math.max(0, place.top - content.top - ROOM);
    scrollArea.current?.scrollTo({ y, animated: false });
  };

  const showEnd = (part: unknown, room: number) => {
    const [place, area] = [part, scrollArea.current].map(getPlace);
    if (!place || !area) return;
    const hidden = place.bottom + room - area.bottom;
    if (hidden > 0) scrollArea.current?.scrollTo({ y: offset.current + hidden });
  };

  useImperativeHandle(ref, () => ({
    showField,
    showEnd,
    showTop: () => scrollArea.current?.scrollTo({ y: 0 }),
  }));

  return (
    <ScrollView
      {...scrollProps}
      ref={scrollArea}
      keyboardShouldPersistTaps="handled"
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      onLayout={() => showField(focused.current)}
    >
      <View
        ref={page}
        onFocus={({ target }: FocusEvent) => {
          focused.current = target;
        }}
        onBlur={() => {
          focused.current = null;
        }}
      >
        {children}
      </View>
    </ScrollView>
  );
}
