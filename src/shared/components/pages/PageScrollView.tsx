import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useHeaderLine } from '../headers/headerLine';

type PageScrollViewProps = ScrollViewProps & { ref?: Ref<ScrollView> };

/** What moves under a page's header, which a line then sets off. */
export function PageScrollView({ onScroll, ...scrollProps }: PageScrollViewProps) {
  const updateHeaderLine = useHeaderLine();
  return (
    <ScrollView
      scrollEventThrottle={200}
      {...scrollProps}
      onScroll={(event) => {
        updateHeaderLine(event);
        onScroll?.(event);
      }}
    />
  );
}
