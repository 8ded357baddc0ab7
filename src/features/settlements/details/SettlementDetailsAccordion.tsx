/*
 * Wraps Fold with a heading for its title and a report to analytics when it is toggled. It starts
 * closed unless told otherwise, where Fold itself starts open, and the title doubles as the name
 * in the event.
 */
import type { ReactNode } from 'react';
import { Heading } from '#/quarl/Heading';
import { Fold } from './Fold';
import { trackDetails } from './trackDetails';

interface SettlementDetailsAccordionProps {
  title: string;
  size?: 'small' | 'medium';
  defaultExpanded?: boolean;
  children: ReactNode;
}

/** A titled part of the details that can be closed, and reports it. */
export function SettlementDetailsAccordion({
  title,
  size,
  defaultExpanded = false,
  children,
}: SettlementDetailsAccordionProps) {
  return (
    <Fold
      header={<Heading size={size}>{title}</Heading>}
      isOpenAtFirst={defaultExpanded}
      onToggle={() => trackDetails(title, 'Clicked')}
    >
      {children}
    </Fold>
  );
}
