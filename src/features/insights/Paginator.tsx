/*
 * Shows the period's name between two arrows. It keeps no period of its own: an arrow works out
 * the neighbouring range from the dates it was given and hands it to the parent, and the name
 * changes once the parent passes that range back in.
 */
import { Pressable, StyleSheet } from 'react-native';
import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { TouchableIcon } from '#/shared/components/buttons/TouchableIcon';
import { Divider } from '#/shared/components/rows/Divider';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import {
  type DayRange,
  getPeriodLabel,
  type InsightsView,
  isLatestPeriod,
  movePeriod,
} from './insightsPeriod';
import { trackInsights } from './trackInsights';

interface PaginatorProps {
  graphView: InsightsView;
  dates: DayRange;
  /**
   * Next goes no further once the period has reached this day; Previous doesn't look at it.
   */
  latestDay: Date;
  /** The period's name was pressed. */
  onPress: () => void;
  onChange: (dates: DayRange) => void;
}

/** Names the period, and leads to the ones before and after. */
export function Paginator({ graphView, dates, latestDay, onPress, onChange }: PaginatorProps) {
  const { primary } = useTheme().quarlOld.colors;
  const ring = useFocusRing();

  const handlePrevious = () => {
    trackInsights('Date Paginator', { view: graphView, clickType: 'previous' });
    // The view decides how far a step goes: in the month view, March 2024 leads to February 2024.
    // Nothing here limits how far back one can go.
    onChange(movePeriod(graphView, dates, -1));
  };

  const handleNext = () => {
    // Tracked before the check, so a press counts even when the period can't move. On 15 March
    // 2024, a press in February leads to March, and another one then changes nothing.
    trackInsights('Date Paginator', { view: graphView, clickType: 'next' });
    if (!isLatestPeriod(graphView, dates, latestDay)) onChange(movePeriod(graphView, dates, 1));
  };

  return (
    <View
      flexDirection="row"
      alignItems="center"
      padding={[0.5, 1]}
      gap={1}
      style={[styles.frame, { borderColor: primary[930] }]}
    >
      <TouchableIcon
        name={ChevronLeft}
        size="large"
        fill="primary.900"
        accessibilityLabel="Previous period"
        onClick={handlePrevious}
        testID={testId('paginator-left-btn')}
      />
      <View height="24px">
        <Divider direction="vertical" />
      </View>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={[styles.label, ring]}
        testID={testId('paginator-display-btn')}
      >
        <Text size="large" weight="bold" align="center">
          {getPeriodLabel(graphView, dates)}
        </Text>
      </Pressable>
      <View height="24px">
        <Divider direction="vertical" />
      </View>
      <TouchableIcon
        name={ChevronRight}
        size="large"
        fill="primary.900"
        accessibilityLabel="Next period"
        onClick={handleNext}
        testID={testId('paginator-right-btn')}
      />
    </View>
  );
}

/**
 * The label takes the width that is left between the arrows, so they keep their places while names
 * of different lengths come and go.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 4 },
  label: { flex: 1, justifyContent: 'center', minHeight: 36 },
});
