/*
 * Lets a page name its background by a theme colour: the name is resolved here and handed to the
 * surface's own SafeAreaView, with the other props unchanged.
 */
import type { ReactNode } from 'react';
import type { OldColor } from '#/quarl/themes';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { SafeAreaView as SurfaceSafeAreaView } from '../surface/SafeAreaView';
import type { ForceInset } from './safeAreaInset';

interface SafeAreaViewProps {
  color: OldColor;
  forceInset?: ForceInset;
  children: ReactNode;
}

export function SafeAreaView({ color, ...viewProps }: SafeAreaViewProps) {
  return <SurfaceSafeAreaView {...viewProps} color={getColor(useTheme(), color)} />;
}
