import { type ComponentProps, useRef } from 'react';
import { type FocusEvent, type HostInstance, ScrollView, View } from 'react-native';

const ROOM_ABOVE = 32;

/** What is drawn knows its place, on phones as in browsers. */
const getPlace = (element: unknown) => (element as HostInstance | null)?.getBoundingClientRect?.();

/** Brings the field that is typed in back into view when the keyboard has taken its part of the area. */
export function KeyboardAwareScrollView({
  children,
  ...scrollProps
}: Omit<ComponentProps<typeof ScrollView>, 'ref' | 'onLayout' | 'keyboardShouldPersistTaps'>) {
  const scrollArea = useRef<ScrollView>(null);
  const page = useRef<View>(null);
  const typedIn = useRef<unknown>(null);

  const showTypedIn = () => {
    const [field, area, content] = [typedIn, scrollArea, page].map(({ current }) =>
      getPlace(current),
    );
    if (!field || !area || !content) return;
    if (field.top >= area.top && field.bottom <= area.bottom) return;
    const y = Math.max(0, field.top - content.top - ROOM_ABOVE);
    scrollArea.current?.scrollTo({ y, animated: false });
  };

  return (
    <ScrollView
      {...scrollProps}
      ref={scrollArea}
      keyboardShouldPersistTaps="handled"
      onLayout={showTypedIn}
    >
      <View
        ref={page}
        onFocus={({ target }: FocusEvent) => {
          typedIn.current = target;
        }}
        onBlur={() => {
          typedIn.current = null;
        }}
      >
        {children}
      </View>
    </ScrollView>
  );
}
