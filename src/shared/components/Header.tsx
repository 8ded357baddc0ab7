/*
 * Gives `HeaderBar` a bold title of up to two lines, which screen readers announce as a heading,
 * and passes the rest of its props on.
 */
import type { ReactNode } from 'react';
import { Text } from '#/quarl/old/Text';
import { HeaderBar } from './HeaderBar';

interface HeaderProps {
  title?: string;
  left?: ReactNode;
  right?: ReactNode;
  /** Sets the header off from what has scrolled under it. */
  hasShadow?: boolean;
  testID?: string;
}

export function Header({ title, hasShadow, ...bar }: HeaderProps) {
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
