/*
 * Shows one titled value of a link, with "--" in place of a missing or empty one.
 */
import { Copy } from '#/quarl/icons/Copy';
import { Section } from '#/shared/components/detailsView/Section';

interface LinkFactProps {
  title: string;
  /** A link may lack it. */
  children?: string | null;
  /**
   * The copy icon needs both this and a value, so "--" can't be copied.
   */
  onCopy?: (text: string) => void;
}

export function LinkFact({ title, children, onCopy }: LinkFactProps) {
  return (
    <Section.ListItem>
      <Section.ListItem.Title>{title}</Section.ListItem.Title>
      <Section.ListItem.SubTitle icon={children && onCopy ? Copy : undefined} onIconClick={onCopy}>
        {children || '--'}
      </Section.ListItem.SubTitle>
    </Section.ListItem>
  );
}
