/*
 * Lays out one row of the account's lists: a title above its text, and a button at the right if
 * there is one.
 */
import type { ReactNode } from 'react';
import { View } from '#/quarl/old/View';
import { Section } from '#/shared/components/detailsView/Section';

interface AccountFactProps {
  title: string;
  /**
   * Must be a string, so callers pass a placeholder such as '-' for a missing value.
   */
  children: string;
  /** A small button, whose label ends where the row does. */
  action?: ReactNode;
}

/**
 * `action` may be false, as for users who can't change their e-mail, and its wrapper is then left
 * out. The negative margin moves the button 11px to the right, past its own padding.
 */
export function AccountFact({ title, children, action }: AccountFactProps) {
  return (
    <Section.ListItem>
      <View flexDirection="row" alignItems="center" gap={1}>
        <View flex={1}>
          <Section.ListItem.Title>{title}</Section.ListItem.Title>
          <Section.ListItem.SubTitle>{children}</Section.ListItem.SubTitle>
        </View>
        {action && <View margin={[0, '-11px', 0, 0]}>{action}</View>}
      </View>
    </Section.ListItem>
  );
}
