/*
 * Draws a bold title of up to two lines on the shared header bar and hands the same text to the
 * page title, together with whether the screen is in front.
 */
import { usePageTitle } from '#/platform/accessibility/pageTitle';
import { Text } from '#/quarl/old/Text';
import { useIsInFront } from '#/routes/useIsInFront';
import { HeaderBar, type HeaderBarProps } from './HeaderBar';

interface HeaderProps extends Omit<HeaderBarProps, 'title' | 'hasLine'> {
  title?: string;
  /** Sets the header off from what has scrolled under it. */
  hasShadow?: boolean;
}

/**
 * Leaving hasShadow out passes undefined, so HeaderBar's default of true applies; only an explicit
 * false removes the line.
 */
export function Header({ title, hasShadow, ...bar }: HeaderProps) {
  usePageTitle(title, useIsInFront());
  return (
    <HeaderBar
      {...bar}
      hasLine={hasShadow}
      title={
        <Text size="large" weight="bold" maxLines={2} accessibilityRole="header">
          {title}
        </Text>
      }
    />
  );
}
