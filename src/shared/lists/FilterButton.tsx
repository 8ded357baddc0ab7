import { Button } from '#/quarl/Button';
import { ChevronDownIcon } from '#/quarl/icons/ChevronDown';

interface FilterButtonProps {
  /** What the filter lets through. */
  children: string;
  isActive: boolean;
  accessibilityLabel: string;
  onClick: () => void;
  testID?: string;
}

/** Opens one of a list's filters, and shows whether it is in effect. */
export function FilterButton({ isActive, ...buttonProps }: FilterButtonProps) {
  return (
    <Button
      {...buttonProps}
      variant={isActive ? 'secondary' : 'tertiary'}
      icon={ChevronDownIcon}
      iconPosition="right"
    />
  );
}
