/*
 * Shows list rows, status badges and the picture for an empty list. The rows vary in amount,
 * currency, icon and details, and those that can be pressed share one counter.
 */
import { useState } from 'react';
import { Coins } from '#/quarl/icons/Coins';
import { Refund } from '#/quarl/icons/Refund';
import { Text } from '#/quarl/old/Text';
import { PaymentsEmptyStateIllustration } from '#/shared/components/placeholders/PaymentsEmptyStateIllustration';
import { ListItem } from '#/shared/components/rows/ListItem';
import { StatusBadge } from '#/shared/components/statuses/StatusBadge';
import { statusToLocalizationKeyMap } from '#/shared/components/statuses/usePaymentStatus';
import { Example } from '../Example';

/**
 * Long enough to show what a row does when its details don't fit.
 */
const LONG_DETAILS = '3:07 PM · accounts.department@a-customer-with-a-long-name.example.com';

export default function ListRows() {
  const [presses, setPresses] = useState(0);
  // The disabled row has this handler too, so a press that got through would show in the count.
  // The third row has none.
  const press = () => setPresses(presses + 1);

  // Amounts come both as numbers and as text. The badges cover every key of the status map, so a
  // new status appears here by itself, followed by a made-up one.
  return (
    <>
      <Example title="Rows" direction="column">
        <ListItem
          amount={1234.5}
          status="CAPTURED"
          details="3:07 PM"
          onClick={press}
          testID="row"
        />
        <ListItem
          amount="100"
          currency="USD"
          status="CAPTURED"
          statusIcon={Refund}
          details={LONG_DETAILS}
          onClick={press}
        />
        <ListItem amount={9999999.99} status="PROCESSED" icon={Coins} details="5 Jan" />
        <ListItem
          amount={12}
          status=""
          details="Disabled, without a status"
          disabled
          onClick={press}
          marginHorizontal={0}
        />
        <Text size="small">Pressed {presses} times</Text>
      </Example>
      <Example title="Statuses">
        {Object.keys(statusToLocalizationKeyMap).map((status) => (
          <StatusBadge key={status} status={status} />
        ))}
        <StatusBadge status="ON_THE_MOON" />
      </Example>
      <Example title="Empty list">
        <PaymentsEmptyStateIllustration />
      </Example>
    </>
  );
}
