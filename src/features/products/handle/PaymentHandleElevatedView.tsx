/*
 * Wraps the payment handle input in a rounded container with a shadow and a test id; the props go
 * on to the input unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { CORNER, FLOATING_SHADOW } from '#/quarl/themes';
import { testId } from '#/shared/theme/testIds';
import { PaymentHandleTextInput, type PaymentHandleTextInputProps } from './PaymentHandleTextInput';

/** The field as a card that floats over what lies beneath it. */
export function PaymentHandleElevatedView(props: PaymentHandleTextInputProps) {
  return (
    <View style={styles.card} testID={testId('payment-handle-elevated-view')}>
      <PaymentHandleTextInput {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: CORNER,
    boxShadow: FLOATING_SHADOW,
  },
});
