/*
 * Shows the range picker under several limits, and the picker of a single day. Each example keeps
 * its own choice, prints it beside the button, and gives it back to the picker as the default for
 * the next opening.
 */
import { type ComponentProps, useState } from 'react';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { DatePicker } from '#/shared/components/dates/DatePicker';
import { DateRangePicker } from '#/shared/components/dates/DateRangePicker';
import { Example } from '../Example';

/**
 * Taken once when the module loads, so 'today' doesn't move on if the page stays open past
 * midnight.
 */
const now = new Date();
const untilToday = { max: now };

/**
 * Picked from the picker's own props, so the two can't drift apart.
 */
type RangeExampleProps = Pick<
  ComponentProps<typeof DateRangePicker>,
  'type' | 'range' | 'defaultValue' | 'maxDaysAllowed'
> & { title: string };

function RangeExample({ title, defaultValue, ...picker }: RangeExampleProps) {
  const [isOpen, setIsOpen] = useState(false);
  // The given default only sets the start; afterwards the last choice takes its place. Without
  // either, the text reads 'no start to no end'.
  const [range, setRange] = useState(defaultValue);
  return (
    <Example title={title}>
      <Button variant="secondary" onClick={() => setIsOpen(true)}>
        {title}
      </Button>
      <Text>{`${range?.start ?? 'no start'} to ${range?.end ?? 'no end'}`}</Text>
      <DateRangePicker
        {...picker}
        defaultValue={range}
        visible={isOpen}
        screen="Payments Listing"
        onClose={() => setIsOpen(false)}
        onChange={({ startDate, endDate }) => {
          // The picker reports startDate and endDate but takes start and end as its default, so
          // the names have to be changed on the way back.
          setRange({ start: startDate, end: endDate });
          setIsOpen(false);
        }}
      />
    </Example>
  );
}

function DayExample() {
  const [isOpen, setIsOpen] = useState(false);
  // Null stands for no day chosen, and reads 'no expiry'.
  const [day, setDay] = useState<string | null>(null);
  return (
    <Example title="One day from today on">
      <Button variant="secondary" onClick={() => setIsOpen(true)}>
        Expiry date
      </Button>
      <Text>{day ?? 'no expiry'}</Text>
      <DatePicker
        defaultValue={day}
        range={{ min: now }}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        onChange={(chosen) => {
          setDay(chosen);
          setIsOpen(false);
        }}
      />
    </Example>
  );
}

export default function DatePickers() {
  return (
    <>
      <RangeExample title="Any days until today" range={untilToday} />
      <RangeExample title="At most a week" maxDaysAllowed={6} />
      <RangeExample title="Whole weeks" type="week" range={untilToday} />
      <RangeExample title="Whole months" type="month" range={untilToday} />
      <RangeExample
        title="A span over two months"
        defaultValue={{ start: '2024-01-25', end: '2024-02-08' }}
      />
      <DayExample />
    </>
  );
}
