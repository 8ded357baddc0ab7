/*
 * Shows the amount input empty, filled and disabled, and lists every text that it reports.
 */
import { useState } from 'react';
import { Text } from '#/quarl/old/Text';
import { AmountInput } from '#/shared/components/inputs/AmountInput';
import { Example } from '../Example';

function AmountExample({ title, firstValue }: { title: string; firstValue?: number }) {
  // Starts as a number or undefined, but holds text from the first change on, hence the wide type.
  const [value, setValue] = useState<number | string | undefined>(firstValue);
  const [reports, setReports] = useState<string[]>([]);
  return (
    <Example title={title} direction="column">
      <AmountInput
        value={value}
        onChange={(text) => {
          setValue(text);
          // An emptied field reports '', which would be invisible in the list, so it is written as
          // 'nothing': typing 5 and deleting it gives '5, nothing'.
          setReports((earlier) => [...earlier, text || 'nothing']);
        }}
        autoFocus={false}
        accessibilityLabel={title}
      />
      <Text size="xsmall">{`Reported: ${reports.join(', ')}`}</Text>
    </Example>
  );
}

export default function AmountFields() {
  return (
    <>
      <AmountExample title="Empty amount" />
      <AmountExample title="Given amount" firstValue={1500} />
      <Example title="Disabled" direction="column">
        <AmountInput value={250} onChange={() => {}} autoFocus={false} disabled />
      </Example>
    </>
  );
}
