/*
 * Lets the user pick one day in a bottom sheet. A press on the calendar puts the day into the
 * inner form's state, which feeds the field and the marking, and only Apply hands it on through
 * `onChange`. Applying doesn't call `onClose`, so the parent has to change `visible` itself.
 */
import { useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Modal } from '../sheets/Modal';
import { Calendar } from './Calendar';
import { getCalendarDateObject, type OptionalDate, type SelectableWindow } from './calendarDates';
import { DateField } from './DateField';
import { PickerLayout } from './PickerLayout';
import { SingleDay } from './SingleDay';

interface DatePickerProps {
  /** The day shown as chosen at each opening. */
  defaultValue?: OptionalDate;
  range?: SelectableWindow;
  visible?: boolean;
  onChange?: (day: string | null) => void;
  onClose?: () => void;
}

function DayForm({ defaultValue, range, onChange }: DatePickerProps) {
  // The initialiser runs once per mount, so a changed default gets in here only through the `key`
  // set by `DatePicker`.
  const [day, setDay] = useState(() => getCalendarDateObject(defaultValue));
  return (
    <PickerLayout
      fields={<DateField date={day} />}
      calendar={
        <Calendar
          current={defaultValue}
          minDate={range?.min}
          maxDate={range?.max}
          markedDates={day ? { [day.dateString]: { selected: true } } : {}}
          dayComponent={SingleDay}
          onDayPress={setDay}
        />
      }
      onClear={() => setDay(null)}
      onApply={() => onChange?.(day?.dateString ?? null)}
      isApplyDisabled={!day}
    />
  );
}

export function DatePicker({ visible, onClose, ...form }: DatePickerProps) {
  const { t } = useTranslation();
  // Two Date objects within 15 March 2024 give the same text and so keep an unfinished choice; a
  // default on another day mounts the form anew.
  const startingDay = getCalendarDateObject(form.defaultValue)?.dateString;
  return (
    <Modal
      variant="bottomsheet"
      visible={visible}
      onClose={onClose}
      onBackdropClick={onClose}
      accessibilityLabel={t('filters.date')}
    >
      <DayForm key={startingDay} {...form} />
    </Modal>
  );
}
