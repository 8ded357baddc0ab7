import type { ReactNode } from 'react';
import { SafeAreaView as PlatformSafeAreaView } from 'react-native-safe-area-context';
import { type ForceInset, getSafeEdges } from '../safeAreaInset';

interface SafeAreaViewProps {
  /** Any colour value, such as one of the newer set out of the theme. */
  color: string;
  forceInset?: ForceInset;
  children: ReactNode;
}

export function SafeAreaView({ color, forceInset, children }: SafeAreaViewProps) {
  return (
    <PlatformSafeAreaView
      edges={getSafeEdges(forceInset)}
      style={{ flex: 1, backgroundColor: color }}
    >
      {children}
    </PlatformSafeAreaView>
  );
}
