import { useState } from 'react';
import { toAmount } from '#/core/formats/money';
import { Coins } from '#/quarl/icons/Coins';
import { Info } from '#/quarl/icons/Info';
import { Amount } from '#/quarl/old/Amount';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import Tooltip, { ToolTipContent } from '#/shared/components/Tooltip';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

interface BalanceSectionProps {
  balance: { value: number; currency: { code: string } } | undefined;
  title: string;
  description: string;
  testID: string;
}

/** One of the merchant's balances, with an explanation of it. */
export function BalanceSection({ balance, title, description, testID }: BalanceSectionProps) {
  const [isExplained, setIsExplained] = useState(false);
  const borderColor = getColor(useTheme(), 'shade.920');

  return (
    <View flexDirection="row" alignItems="center" gap={1.5} padding={1.5}>
      <View padding={1} style={{ borderWidth: 1, borderRadius: 4, borderColor }}>
        <Coins size="large" />
      </View>
      <View flex={1}>
        <View flexDirection="row" alignItems="center">
          <Text size="small">{title}</Text>
          <Tooltip
            isVisible={isExplained}
            onClose={() => setIsExplained(false)}
            content={<ToolTipContent message={description} />}
            // The button is higher than the title, and must not push the amount away.
            parentStyle={{ marginVertical: -8 }}
          >
            <Button
              variant="tertiary"
              size="small"
              icon={Info}
              accessibilityLabel={title}
              onClick={() => setIsExplained(true)}
              testID={testID}
            />
          </Tooltip>
        </View>
        <Amount
          size="xlarge"
          amount={balance && toAmount(Number(balance.value))}
          currency={balance?.currency.code ?? ''}
        />
      </View>
    </View>
  );
}
