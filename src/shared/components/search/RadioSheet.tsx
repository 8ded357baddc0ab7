/*
 * Offers the filters as radio buttons in the older kit's sheet, with the filter action as a link
 * beside the title. The backdrop and the link both end in `onClose`; a pick calls only `onSelect`,
 * and the parent does the closing.
 */
import { Link } from '#/quarl/old/Link';
import { RadioGroup } from '#/quarl/old/RadioGroup';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import type { FilterAction } from './BottomSheet';
import type { SearchFilterOption } from './searchFilters';

export interface FilterSheetProps {
  visible: boolean;
  title: string;
  options: SearchFilterOption[];
  /**
   * Left out, it names no option to start with; 0 is a real choice and becomes '0'.
   */
  selectedIndex?: number;
  filterAction?: FilterAction;
  onClose: () => void;
  onSelect: (index: number) => void;
}

export function RadioSheet(props: FilterSheetProps) {
  const { visible, title, options, selectedIndex, filterAction, onClose, onSelect } = props;

  // Only the link runs the action; closing by the backdrop leaves it alone.
  const handleAction = () => {
    filterAction?.onClick();
    onClose();
  };

  // The radio group works with strings, so option 2 goes in as '2', and Number turns it back into
  // 2 for `onSelect`.
  return (
    <Modal variant="bottomsheet" visible={visible} onClose={onClose} onBackdropClick={onClose}>
      <Modal.Header>
        <View flexDirection="row" justifyContent="space-between">
          <Modal.Title>{title}</Modal.Title>
          {filterAction && (
            <View padding={[0.5, 3, 0]}>
              <Link size="small" onClick={handleAction}>
                {filterAction.title}
              </Link>
            </View>
          )}
        </View>
      </Modal.Header>
      <Modal.Content>
        <RadioGroup
          defaultValue={selectedIndex?.toString()}
          onChange={(index) => onSelect(Number(index))}
        >
          {options.map(({ label, value }, index) => (
            <RadioGroup.Option key={value} value={index.toString()} title={label} />
          ))}
        </RadioGroup>
      </Modal.Content>
    </Modal>
  );
}
