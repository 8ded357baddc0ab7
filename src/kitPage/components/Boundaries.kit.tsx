/*
 * Lets one card throw while rendering, to show that its boundary keeps the card beside it on the
 * screen.
 */
import { useState } from 'react';
import { Button } from '#/quarl/old/Button';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { SectionBoundary } from '#/shared/components/placeholders/SectionBoundary';
import { Example } from '../Example';

/**
 * Hides TypeScript's built-in Record throughout this module.
 */
type Record = { balance?: { text: string } };

const COMPLETE: Record = { balance: { text: '₹48,215.60' } };

/** Trusts its record more than it should. */
function BalanceCard({ record }: { record: Record }) {
  // The cast quiets the type check and nothing else: with an empty record, balance is undefined
  // and reading its text throws.
  return (
    <Card padding={2}>
      <Text>{`Balance ${(record as Required<Record>).balance.text}`}</Text>
    </Card>
  );
}

export default function Boundaries() {
  // Empty at first, so the failure shows at once; the button then supplies a record that the card
  // can render.
  const [record, setRecord] = useState<Record>({});
  return (
    <Example title="One of two cards fails" direction="column">
      <View padding={2} gap={2} backgroundColor="background.400">
        <SectionBoundary name="Balance">
          <BalanceCard record={record} />
        </SectionBoundary>
        <Card padding={2}>
          <Text>Recent transactions</Text>
        </Card>
      </View>
      <Button variant="secondary" onClick={() => setRecord(COMPLETE)}>
        The balance arrives
      </Button>
    </Example>
  );
}
