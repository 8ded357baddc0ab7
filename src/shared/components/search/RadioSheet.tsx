import { Link } from '#/quarl/old/Link';
import { RadioGroup } from '#/quarl/old/RadioGroup';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/Modal';
import type { FilterAction } from './BottomSheet';
import type { SearchFilterOption } from './searchFilters';

export interface FilterSheetProps {
  visible: boolean;
  title: string;
  options: SearchFilterOption[];
  selectedIndex?: number;
  filterAction?: FilterAction;
  onClose: () => void;
  onSelect: (index: number) => void;
}

export function RadioSheet(props: FilterSheetProps) {
  const { visible, title, options, selectedIndex, filterAction, onClose, onSelect } = props;

  const handleAction = () => {
    filterAction?.onClick();
    onClose();
  };

  return (
    <Modal variant="bottomsheet" visible={visible} onClose={onClose} onBackdropClick={onClose}>
      <Modal.Content>
        <View flexDirection="row" justifyContent="space-between" padding={[0, 0, 2]}>
          <Text size="xsmall" weight="bold" accessibilityRole="header">
            {title.toUpperCase()}
          </Text>
          {filterAction && (
            <Link size="small" onClick={handleAction}>
              {filterAction.title}
            </Link>
          )}
        </View>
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
