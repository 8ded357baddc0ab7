/*
 * Chooses between two looks of the same filter sheet and gives both the same contract: options go
 * in, an index comes out. The caller holds the visibility and the chosen index, so a pick travels
 * up through `onChange` and `setBottomSheetVisible` and returns as new props.
 */
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { useTranslation } from '#/i18n/i18n';
import { ActionSheet } from './ActionSheet';
import { RadioSheet } from './RadioSheet';
import type { SearchFilterOption } from './searchFilters';

export interface FilterAction {
  title: string;
  onClick: () => void;
}

interface BottomSheetProps {
  visible: boolean;
  setBottomSheetVisible: (visible: boolean) => void;
  options: SearchFilterOption[];
  /**
   * A position in `options`, not a filter's value.
   */
  selectedFilterIndex?: number;
  onChange: (index: number) => void;
  title?: string;
  filterAction?: FilterAction;
  /** Draws the sheet with the kit's newer generation. */
  renderNewQuarl?: boolean;
}

/** A sheet from which the user picks one filter; lists also offer their status filters in it. */
export function BottomSheet(props: BottomSheetProps) {
  const { visible, setBottomSheetVisible, options, selectedFilterIndex, onChange } = props;
  const { filterAction, renderNewQuarl = false } = props;
  const { t } = useTranslation();
  // With `||` an empty title falls back to the usual one too, which `??` would let through.
  const title = props.title || t('listViewSearch.searchFilterText');

  useSheetView({
    isVisible: visible,
    screen: AppBottomSheetNames.SEARCH_FILTER_BOTTOMSHEET,
    title: title.toUpperCase(),
  });

  // Both are given the same props below; ActionSheet leaves `selectedIndex` unread.
  const Sheet = renderNewQuarl ? ActionSheet : RadioSheet;
  return (
    <Sheet
      visible={visible}
      title={title}
      options={options}
      selectedIndex={selectedFilterIndex}
      filterAction={filterAction}
      onClose={() => setBottomSheetVisible(false)}
      onSelect={(index) => {
        onChange(index);
        // Neither sheet calls `onClose` after a pick, so the closing is done here.
        setBottomSheetVisible(false);
      }}
    />
  );
}
