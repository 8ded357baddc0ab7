/*
 * Feeds each scroll event to `showsFilters` and keeps its answer as state, so a list re-renders
 * only when the answer changes.
 */
import { useRef, useState } from 'react';
import { LayoutAnimation, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { isNearTop, showsFilters } from './filterVisibility';

/** Tells by how a list is scrolled whether its filters are on show. */
export function useFilterAnimation() {
  const [filtersVisible, setFiltersVisible] = useState(true);
  const lastOffset = useRef(0);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const areVisible = showsFilters({
      areVisible: filtersVisible,
      offset: contentOffset.y,
      lastOffset: lastOffset.current,
      maxOffset: contentSize.height - layoutMeasurement.height,
    });
    // Stored before the early return, so each event is measured against the one before it. Steps
    // of 3 never add up to a move.
    lastOffset.current = contentOffset.y;
    if (areVisible === filtersVisible) return;
    // Near the top the filters appear at once, without the fade.
    if (!isNearTop(contentOffset.y)) {
      LayoutAnimation.configureNext(LayoutAnimation.create(300, 'linear', 'opacity'));
    }
    setFiltersVisible(areVisible);
  };

  return { filtersVisible, onScroll };
}
