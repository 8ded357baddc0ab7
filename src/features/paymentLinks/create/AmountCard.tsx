/*
 * Lets the user choose the currency and type the amount of a payment link, in a card laid over the
 * page at the height given by `top`. Both values come from the parent's form and go back to it as
 * actions. The only state here is whether the currency list is open: pressing the currency opens
 * it, and choosing one or closing the list shuts it again.
 */
import { type Dispatch, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getCurrencyInfoByCode } from '#/core/country/currencies';
import type { CurrencyCodeEnum } from '#/graphql/generated/enums';
import type { PaymentLinkForm } from '#/graphql/PaymentLinkForm';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { ChevronDown } from '#/quarl/icons/ChevronDown';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { CORNER, FLOATING_SHADOW } from '#/quarl/themes';
import { useFocusRing } from '#/quarl/useFocusRing';
import { Flag } from '#/shared/components/flag/Flag';
import { AmountInput } from '#/shared/components/inputs/AmountInput';
import { CurrencySelector } from '#/shared/components/inputs/CurrencySelector';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import type { FormAction } from './paymentLinkForm';

interface AmountCardProps {
  /** In px from the top of the page. */
  top: number;
  amount: PaymentLinkForm['amount'];
  /**
   * Locks the currency button and the amount field together.
   */
  disabled: boolean;
  dispatch: Dispatch<FormAction>;
  trackUse: (objectName: string, actionName: string, properties?: object) => void;
}

export function AmountCard({ top, amount, disabled, dispatch, trackUse }: AmountCardProps) {
  const theme = useTheme();
  const ring = useFocusRing();
  const [isChoosing, setIsChoosing] = useState(false);
  const { code } = amount.currency;
  // A currency without a known symbol is shown by its code, so the button is never left without
  // text.
  const symbol = getCurrencyInfoByCode(code)?.symbol ?? code;

  // The keyboard is put away in both directions: before the list opens, the amount field may have
  // the focus, and before it closes, the list's own search field may have it.
  const toggleCurrencySelector = (isOpen: boolean) => {
    dismissKeyboard();
    setIsChoosing(isOpen);
  };

  const openCurrencySelector = () => {
    toggleCurrencySelector(true);
    trackUse('Currency Dropdown', 'Clicked');
  };

  // Only the currency is sent; the amount is not touched here, so any effect on it is up to the
  // reducer.
  const setCurrency = (currency: CurrencyCodeEnum) => {
    dispatch({ type: 'SET_CURRENCY', value: currency });
    toggleCurrencySelector(false);
    trackUse('Currency', 'Selected', { currency });
  };

  // The flag is found by the first two letters of the currency code, which are as a rule the
  // country's code: INR gives IN and USD gives US.
  return (
    <>
      <Card isOnPaper padding={[1, 2]} style={[styles.card, { top }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Currency, ${code} (${symbol})`}
          disabled={disabled}
          onPress={openCurrencySelector}
          style={[styles.currency, ring]}
          testID={testId('pl-create-currency-select-button')}
        >
          <Flag id={code.slice(0, 2)} width={14} height={10.5} />
          <Text size="large" weight="bold">
            {symbol}
          </Text>
          <ChevronDown size="small" fill="shade.950" />
        </Pressable>
        <View style={[styles.amount, { borderLeftColor: getColor(theme, 'shade.920') }]}>
          <AmountInput
            value={amount.value}
            disabled={disabled}
            autoFocus={false}
            accessibilityLabel="Amount"
            onChange={(value) => dispatch({ type: 'SET_AMOUNT', value })}
          />
        </View>
      </Card>
      <CurrencySelector
        visible={isChoosing}
        selectedCurrency={code}
        onClose={() => toggleCurrencySelector(false)}
        onSearchInputFocus={() => trackUse('Search Currencies Input', 'Clicked')}
        onCurrencySelect={setCurrency}
      />
    </>
  );
}

/**
 * The card is out of the layout's flow, so the page must leave room for it. At its minimum height
 * of 80 its middle lies 40 px below `top`, a figure the page relies on when it places the card.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 20,
    right: 20,
    zIndex: 1,
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'stretch',
    gap: 16,
    boxShadow: FLOATING_SHADOW,
  },
  currency: { flexDirection: 'row', alignItems: 'center', gap: 8, borderRadius: CORNER },
  amount: { flex: 1, justifyContent: 'center', borderLeftWidth: 1, paddingLeft: 16 },
});
