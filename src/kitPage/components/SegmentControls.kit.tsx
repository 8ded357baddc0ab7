/*
 * Shows segment controls with the two ways of holding the choice. In the first example the owner
 * keeps the value in state and passes it down with onChange; the others pass just a defaultValue
 * and keep no state here. Those others differ in size, variant, icon, second lines and disabled
 * options.
 */
import { useState } from 'react';
import { BankAccount } from '#/quarl/icons/BankAccount';
import { Text } from '#/quarl/old/Text';
import { SegmentControl } from '#/shared/components/tabs/SegmentControl';
import { Example } from '../Example';

function Controlled() {
  // Has to equal the value of one of the options. It starts as 'week', so the text reads "Shows
  // the week view"; once the control calls setView('month'), the next render gives 'month' to both
  // the control and the text.
  const [view, setView] = useState('week');
  return (
    <Example title="Outlined, kept by its owner" direction="column">
      <SegmentControl value={view} onChange={setView}>
        <SegmentControl.Option value="month">Month</SegmentControl.Option>
        <SegmentControl.Option value="week">Week</SegmentControl.Option>
        <SegmentControl.Option value="custom">Custom</SegmentControl.Option>
      </SegmentControl>
      <Text>{`Shows the ${view} view`}</Text>
    </Example>
  );
}

/**
 * Controlled is a component of its own, so a change there doesn't render these examples again. The
 * last example disables both options but still has a default, to show a chosen and an unchosen one
 * disabled.
 */
export default function SegmentControls() {
  return (
    <>
      <Controlled />
      <Example title="Outlined, small" direction="column">
        <SegmentControl size="small" defaultValue="month">
          <SegmentControl.Option value="month">Month</SegmentControl.Option>
          <SegmentControl.Option value="week">Week</SegmentControl.Option>
        </SegmentControl>
      </Example>
      <Example title="Filled, with icon and second lines" direction="column">
        <SegmentControl variant="filled" defaultValue="cheque">
          <SegmentControl.Option value="cheque" icon={BankAccount} subText="Cancelled">
            Cheque
          </SegmentControl.Option>
          <SegmentControl.Option value="statement" subText="3 months">
            Statement
          </SegmentControl.Option>
          <SegmentControl.Option value="letter" subText="Signed">
            Letter
          </SegmentControl.Option>
        </SegmentControl>
      </Example>
      <Example title="Filled, disabled" direction="column">
        <SegmentControl variant="filled" defaultValue="yes">
          <SegmentControl.Option value="yes" disabled>
            Chosen
          </SegmentControl.Option>
          <SegmentControl.Option value="no" disabled>
            Not chosen
          </SegmentControl.Option>
        </SegmentControl>
      </Example>
    </>
  );
}
