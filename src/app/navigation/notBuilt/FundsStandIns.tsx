/*
 * Draws the payments and refunds settings as a balance inside a plain screen frame. The frame
 * brings the title, the way back and the scrolling, so a screen built on it passes just a title
 * and its content.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { Balance } from '#/features/funds/Balance';
import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/Header';
import { SafeAreaView } from '#/shared/components/SafeAreaView';
import { TouchableIcon } from '#/shared/components/TouchableIcon';

function FundsScreen({ title, children }: { title: string; children: ReactNode }) {
  const { goBack } = useAppNavigation();
  // The header stands outside the `ScrollView`, so it stays in place while the content moves.
  return (
    <SafeAreaView color="background.200">
      <Header
        title={title}
        left={<TouchableIcon name={ChevronLeft} accessibilityLabel="Back" onClick={goBack} />}
      />
      <View flex={1} backgroundColor="background.400">
        <ScrollView>{children}</ScrollView>
      </View>
    </SafeAreaView>
  );
}

/** Holds the place of the settings about payments and refunds. */
export function PaymentsAndRefundsStandIn() {
  // The gate is a hook, though it is called among the props: it must not move behind a condition.
  return (
    <FundsScreen title="Payments and refunds">
      <Balance settlementBalanceVisible={useFeatureGate('settings.settlementBalance')} />
    </FundsScreen>
  );
}
