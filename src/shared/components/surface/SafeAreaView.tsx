/*
 * Fills the screen within its safe edges and keeps whether the content is scrolled. Descendants
 * report that through one context and read it through the other. The setter never changes, so a
 * change redraws the readers but not those that only report.
 */
import { type ReactNode, useState } from 'react';
import { SafeAreaView as PlatformSafeAreaView } from 'react-native-safe-area-context';
import { IsScrolledContext, ReportScrollContext } from '../headers/headerLine';
import { type ForceInset, getSafeEdges } from '../pages/safeAreaInset';

interface SafeAreaViewProps {
  /** Any CSS colour, such as one from the theme. */
  color: string;
  forceInset?: ForceInset;
  children: ReactNode;
}

export function SafeAreaView({ color, forceInset, children }: SafeAreaViewProps) {
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <PlatformSafeAreaView
      edges={getSafeEdges(forceInset)}
      style={{ flex: 1, backgroundColor: color }}
    >
      <ReportScrollContext value={setIsScrolled}>
        <IsScrolledContext value={isScrolled}>{children}</IsScrolledContext>
      </ReportScrollContext>
    </PlatformSafeAreaView>
  );
}
