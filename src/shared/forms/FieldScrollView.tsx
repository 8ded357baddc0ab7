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
};

type FieldScrollViewProps = Omit<ScrollViewProps, 'onLayout' | 'keyboardShouldPersistTaps'> & {
  ref?: Ref<FieldScroller>;
};

const getPlace = (element: unknown) => (element as HostInstance | null)?.getBoundingClientRect?.();

/** Scrolls the fields of a page, and keeps the one with the focus in view when the keyboard opens. */
export function FieldScrollView({ ref, children, ...scrollProps }: FieldScrollViewProps) {
  const scrollArea = useRef<ScrollView>(null);
  const page = useRef<View>(null);
  const focused = useRef<unknown>(null);

  const showField = (field: unknown) => {
    const [place, area, content] = [field, scrollArea.current, page.current].map(getPlace);
    if (!place || !area || !content) return;
    if (place.top - ROOM >= area.top && place.bottom + ROOM <= area.bottom) return;
    const y = Math.max(0, place.top - content.top - ROOM);
    scrollArea.current?.scrollTo({ y, animated: false });
  };

  useImperativeHandle(ref, () => ({
    showField,
    showTop: () => scrollArea.current?.scrollTo({ y: 0 }),
  }));

  return (
    <ScrollView
      {...scrollProps}
      ref={scrollArea}
      keyboardShouldPersistTaps="handled"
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
