/*
 * Lets the user pick a span of days in a bottom sheet. The inner form holds the selection, and
 * each press or Clear replaces it with one worked out by the functions of `rangeSelection`; the
 * fields, the marking and the last day on offer are all read from it. Apply turns both ends into
 * day texts, records the event and passes them to the parent, which closes the sheet through
 * `visible`.
 */
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { Modal } from '../sheets/Modal';
import { Calendar } from './Calendar';
import {
  type DateRange,
  getCalendarDateObject,
  type OptionalDate,
  type SelectableWindow,
} from './calendarDates';
import { DateField } from './DateField';
import { PickerLayout } from './PickerLayout';
import { RangeDay } from './RangeDay';
import {
  clearSelection,
  markSpan,
  type RangeRules,
  selectDay,
  startSelection,
} from './rangeSelection';

/**
 * Day texts "yyyy-MM-dd"; either is null while the selection lacks that end.
 */
export interface PickedDateRange {
  startDate: string | null;
  endDate: string | null;
}

interface DateRangePickerProps {
  /** The span shown at each opening. */
  defaultValue?: DateRange;
  type?: RangeRules['type'];
  range?: SelectableWindow;
  /** How many days after its first day a custom span may end. */
  maxDaysAllowed?: number;
  visible?: boolean;
  onClose?: () => void;
  onChange?: (range: PickedDateRange) => void;
  screen: AppScreenName;
}

interface RangeFormProps {
  defaultValue: DateRange;
  rules: RangeRules;
  onApply: (range: PickedDateRange) => void;
}

function RangeForm({ defaultValue, rules, onApply }: RangeFormProps) {
  // Default and rules are read here only on mounting. `DateRangePicker` therefore puts both into
  // the form's `key`.
  const [selection, setSelection] = useState(() => startSelection(defaultValue, rules));
  // `latestDay` belongs to the selection and not to the rules, because the first day of a span can
  // move it: with at most a week, 4 March leaves nothing after the 10th to choose.
  const { startDate, endDate, latestDay } = selection;

  // Apply stays enabled without a chosen span, which is how a cleared one reaches the parent as
  // two nulls.
  return (
    <PickerLayout
      fields={
        <>
          <DateField date={startDate} />
          <View flexDirection="row" alignItems="center" gap={1} style={{ flexGrow: 1 }}>
            <View width={1} height="1px" backgroundColor="shade.950" />
            <DateField date={endDate} />
          </View>
        </>
      }
      calendar={
        <Calendar
          current={defaultValue.start}
          minDate={rules.range.min}
          maxDate={latestDay}
          markedDates={markSpan(selection)}
          dayComponent={RangeDay}
          onDayPress={(day) => setSelection(selectDay(selection, day, rules))}
        />
      }
      onClear={() => setSelection(clearSelection(rules))}
      onApply={() =>
        onApply({
          startDate: startDate?.dateString ?? null,
          endDate: endDate?.dateString ?? null,
        })
      }
    />
  );
}

/**
 * A missing bound gives undefined, which `join` turns into an empty place, so the other parts keep
 * their positions in the key.
 */
const getDayText = (value: OptionalDate) => getCalendarDateObject(value)?.dateString;

export function DateRangePicker(props: DateRangePickerProps) {
  // The `{}` defaults are new objects on each render, one more reason to compare by text and not
  // by identity.
  const { defaultValue = {}, type = 'custom', range = {}, maxDaysAllowed = 31 } = props;
  const { visible, onClose, onChange, screen } = props;
  const { t } = useTranslation();

  // Other days to start from mean a new form; new records of the same days don't.
  const startingPoint = [
    type,
    maxDaysAllowed,
    ...[defaultValue.start, defaultValue.end, range.min, range.max].map(getDayText),
  ].join();

  // Runs on Apply alone; Clear and closing are not tracked.
  const handleApply = (picked: PickedDateRange) => {
    AnalyticsTracker.track({ objectName: 'Date', actionName: 'Apply', screen });
    onChange?.(picked);
  };

  return (
    <Modal
      variant="bottomsheet"
      visible={visible}
      onClose={onClose}
      onBackdropClick={onClose}
      accessibilityLabel={t('filters.date')}
    >
      <RangeForm
        key={startingPoint}
        defaultValue={defaultValue}
        rules={{ type, range, maxDaysAllowed }}
        onApply={handleApply}
      />
    </Modal>
  );
}
