/*
 * Gives `HeaderBar` a title as a `Heading` of a single line, and passes everything else on
 * unchanged.
 */
import type { ReactElement } from 'react';
import { Heading } from '#/quarl/Heading';
import { HeaderBar } from './HeaderBar';

interface QuarlHeaderProps {
  title: string;
  left?: ReactElement;
  right?: ReactElement;
  testID?: string;
}

export function QuarlHeader({ title, ...bar }: QuarlHeaderProps) {
  return <HeaderBar {...bar} title={<Heading maxLines={1}>{title}</Heading>} />;
}
