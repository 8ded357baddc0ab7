import { Heading } from '#/quarl/Heading';
import { HeaderBar, type HeaderBarProps } from './HeaderBar';

interface QuarlHeaderProps extends Omit<HeaderBarProps, 'title' | 'hasLine'> {
  title: string;
}

export function QuarlHeader({ title, ...bar }: QuarlHeaderProps) {
  return <HeaderBar {...bar} title={<Heading maxLines={1}>{title}</Heading>} />;
}
