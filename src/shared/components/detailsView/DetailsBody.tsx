/*
 * Lays the details out in a padded scroll view and, when a handler is given, reports the vertical
 * offset on scrolling. Bouncing is off, so an overscroll at the top does not send negative offsets
 * to a header that follows along.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

type DetailsBodyProps = { children?: ReactNode; onScroll?: (offset: number) => void };

export function DetailsBody({ children, onScroll }: DetailsBodyProps) {
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={1}
      onScroll={(event) => onScroll?.(event.nativeEvent.contentOffset.y)}
      style={{ flex: 1, backgroundColor: getColor(useTheme(), 'background.400') }}
      contentContainerStyle={{ paddingBottom: '35%' }}
      testID={testId('content-scroll-view')}
    >
      <View padding={[2, 2, 0]}>{children}</View>
    </ScrollView>
  );
}
