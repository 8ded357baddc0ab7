/*
 * Shows Home's payment analytics widget for an account whose payments are live and for one still
 * under review. It runs in a frame that also holds the Analytics screen, so navigation there has
 * somewhere to land.
 */
import { type ReactNode, useState } from 'react';
import { Analytics } from '#/features/insights/Analytics';
import { PaymentAnalyticsHomeWidget } from '#/features/insights/home/PaymentAnalyticsHomeWidget';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { AppFrame } from '../AppFrame';

/** Home's cards are as wide as the window. */
function WideExample({ title, children }: { title: string; children: ReactNode }) {
  // Only the title gets a side margin; the children keep the full width.
  return (
    <View padding={[1, 0]}>
      <View margin={[0, 2]}>
        <Text size="xsmall" color="shade.960">
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

function Widgets() {
  // Starts at 1 and grows by one with each press, to show the widget a change of position while
  // mounted. The second widget stays at 11.
  const [position, setPosition] = useState(1);
  return (
    <View flex={1} backgroundColor="background.200">
      <WideExample title="Payments are live">
        <PaymentAnalyticsHomeWidget
          activationData={{ activation: { status: 'ACTIVATED_MCC_PENDING' } }}
          widgetPosition={position}
        />
        <View margin={[1, 2]}>
          <Button variant="secondary" onClick={() => setPosition(position + 1)}>
            Move down
          </Button>
        </View>
      </WideExample>
      <WideExample title="Not live yet">
        <PaymentAnalyticsHomeWidget
          activationData={{ activation: { status: 'UNDER_REVIEW' } }}
          widgetPosition={11}
        />
      </WideExample>
    </View>
  );
}

export default function InsightsWidgets() {
  // The negative side margin takes back the padding that the page puts around each section.
  return (
    <View height={110} margin={[0, -2]}>
      <AppFrame screens={{ Home: Widgets, Analytics }} />
    </View>
  );
}
