/*
 * Shows a one-line heading on the shared bar and reports it as the page title. The bar's default
 * line on scrolling always applies here.
 */
import { usePageTitle } from '#/platform/accessibility/pageTitle';
import { Heading } from '#/quarl/Heading';
import { useIsInFront } from '#/routes/useIsInFront';
import { HeaderBar, type HeaderBarProps } from './HeaderBar';

interface QuarlHeaderProps extends Omit<HeaderBarProps, 'title' | 'hasLine'> {
  title: string;
}

export function QuarlHeader({ title, ...bar }: QuarlHeaderProps) {
  usePageTitle(title, useIsInFront());
  return <HeaderBar {...bar} title={<Heading maxLines={1}>{title}</Heading>} />;
}
