/*
 * Lists the filters as plain actions in the newer kit's sheet and reports a pick by its index. It
 * takes no `selectedIndex`, so no row is marked as chosen.
 */
import { ActionList, ActionListItem, ActionListSection } from '#/quarl/ActionList';
import { BottomSheet, BottomSheetBody, BottomSheetHeader } from '#/quarl/BottomSheet';
import type { FilterSheetProps } from './RadioSheet';

export function ActionSheet(props: Omit<FilterSheetProps, 'selectedIndex'>) {
  const { visible, title, options, filterAction, onClose, onSelect } = props;

  // The filter action has no link of its own here: dismissing the sheet runs it, if there is one,
  // and then closes. A pick calls `onSelect` instead.
  const handleDismiss = () => {
    filterAction?.onClick();
    onClose();
  };

  return (
    <BottomSheet isOpen={visible} onDismiss={handleDismiss}>
      <BottomSheetHeader title={title} />
      <BottomSheetBody>
        <ActionList surfaceLevel={2}>
          <ActionListSection>
            {options.map(({ label, value }, index) => (
              <ActionListItem
                key={value}
                title={label}
                value={index.toString()}
                onClick={() => onSelect(index)}
              />
            ))}
          </ActionListSection>
        </ActionList>
      </BottomSheetBody>
    </BottomSheet>
  );
}
