/*
 * Shows two sets of tabs, one that reports its changes and one with a scrolling bar, a disabled
 * tab and a chosen start. Both stand in a View of fixed height, which bounds the space for their
 * contents.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';
import { Coins } from '#/quarl/icons/Coins';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Tabs } from '#/shared/components/tabs/Tabs';
import { Example } from '../Example';

/**
 * Plain strings carry no key, so FlatList falls back on the index, which suits a list whose order
 * stays the same.
 */
const payments = Array.from({ length: 50 }, (_, index) => `Payment ${index + 1}`);

/**
 * The count lives inside the tab's content, so it tells whether that content stays mounted: after
 * an unmount it would start from 0 again.
 */
function Counter({ name }: { name: string }) {
  const [presses, setPresses] = useState(0);
  return (
    <View padding={2}>
      <Text onPress={() => setPresses(presses + 1)}>{`${name}: pressed ${presses} times`}</Text>
    </View>
  );
}

/**
 * In the second set the title is also the value, so defaultValue has to match a title exactly.
 * Index 1 disables 'Business overview'.
 */
export default function TabBars() {
  // Stays 'nothing' until Tabs first calls onChange.
  const [lastTab, setLastTab] = useState('nothing');
  return (
    <>
      <Example title={`Equal widths; reported ${lastTab}`} direction="column">
        <View height={30} testID="swipeable-tabs">
          <Tabs onChange={setLastTab}>
            <Tabs.Tab title="Payments" value="payments">
              <FlatList
                data={payments}
                renderItem={({ item }) => (
                  <View padding={1.5}>
                    <Text>{item}</Text>
                  </View>
                )}
              />
            </Tabs.Tab>
            <Tabs.Tab title="Settlements" value="settlements" icon={Coins}>
              <Counter name="Settlements" />
            </Tabs.Tab>
            <Tabs.Tab title="Refunds" value="refunds">
              <Counter name="Refunds" />
            </Tabs.Tab>
          </Tabs>
        </View>
      </Example>
      <Example title="Scrolling bar with a disabled tab" direction="column">
        <View height={12}>
          <Tabs scrollEnabled defaultValue="Bank account">
            {['Contact details', 'Business overview', 'Business details', 'Bank account'].map(
              (title, index) => (
                <Tabs.Tab key={title} title={title} value={title} disabled={index === 1}>
                  <Counter name={title} />
                </Tabs.Tab>
              ),
            )}
          </Tabs>
        </View>
      </Example>
    </>
  );
}
