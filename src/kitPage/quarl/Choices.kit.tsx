/*
 * Shows checkboxes, a radio group and switches, live and disabled. The live checkboxes and the
 * live switch are controlled by one shared flag, while the radio group keeps its own choice from a
 * default value. The keyboard test depends on the titles, the starting values and the disabled
 * last radio option.
 */
import { useState } from 'react';
import { Checkbox } from '#/quarl/old/Checkbox';
import { RadioGroup } from '#/quarl/old/RadioGroup';
import { Switch } from '#/quarl/old/Switch';
import { Example } from '../Example';

export default function Choices() {
  // One change shows in four controls. The checkbox with an error is inverted both ways: while
  // this is true it is empty, and ticking it calls onChange with true, which stores false, so it
  // shows as ticked and the other three go off.
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <Example title="Checkboxes" direction="column">
        <Checkbox checked={isOn} onChange={setIsOn} title="Send a receipt" />
        <Checkbox
          checked={isOn}
          onChange={setIsOn}
          title="With help"
          helpText="By SMS and email"
          size="small"
        />
        <Checkbox
          checked={!isOn}
          onChange={(checked) => setIsOn(!checked)}
          title="With an error"
          errorText="Accept the terms to continue"
          size="large"
        />
        <Checkbox checked disabled onChange={() => {}} title="Disabled" />
        <Checkbox checked={false} disabled onChange={() => {}} title="Disabled, empty" />
      </Example>
      <Example title="Radio group" direction="column">
        <RadioGroup defaultValue="full" accessibilityLabel="Refund">
          <RadioGroup.Option value="full" title="Full refund" />
          <RadioGroup.Option value="part" title="Part of it" helpText="You choose the amount" />
          <RadioGroup.Option value="instant" title="Instant refund" disabled />
        </RadioGroup>
      </Example>
      <Example title="Switches">
        <Switch on={isOn} onChange={setIsOn} accessibilityLabel="Notifications" />
        <Switch on disabled onChange={() => {}} accessibilityLabel="Disabled, on" />
        <Switch on={false} disabled onChange={() => {}} accessibilityLabel="Disabled, off" />
      </Example>
    </>
  );
}
