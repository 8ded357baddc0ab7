/*
 * Draws the amount field of the form for a new QR code: a label, a rupee sign beside the input,
 * and the error below when there is one. Value, changes, blur and error text come from a single
 * `useFormField` call, so this component holds no state of its own. The outer native view carries
 * the field's `box` ref and so spans label, input and error together.
 */
import { View as NativeView } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { AmountInput } from '#/shared/components/inputs/AmountInput';
import { useFormField } from '#/shared/forms/useFormField';
import { testId } from '#/shared/theme/testIds';

type FixedAmountInputProps = { disabled: boolean; testID: string };

/** Asks what the customer is to pay, in rupees. */
export function FixedAmountInput({ disabled, testID }: FixedAmountInputProps) {
  const { t } = useTranslation();
  // The field is found by its name alone, so this has to stay in step with the `amount` key of
  // `QrCodeForm`, where the value is text as typed and empty at first.
  const amount = useFormField('amount');
  const label = t('createQRCode.enterTheAmountLabel');
  return (
    <NativeView ref={amount.box}>
      <View flexDirection="row" gap={2}>
        <View width="4px" backgroundColor="shade.920" style={{ borderRadius: 2 }} />
        <View flex={1} gap={0.5}>
          <Text size="small" color="shade.960">
            {label}
          </Text>
          <View flexDirection="row" alignItems="center" gap={1}>
            <Text size="xxxlarge" weight="bold">
              ₹
            </Text>
            <View flex={1}>
              <AmountInput
                value={amount.value}
                onChange={amount.change}
                onBlur={amount.leave}
                disabled={disabled}
                accessibilityLabel={label}
                screenName={AppScreenNames.CREATE_QR_CODE}
                testId={testID}
              />
            </View>
          </View>
          {amount.errorText && (
            <Text
              size="small"
              color="negative.900"
              accessibilityRole="alert"
              testID={testId('fixed-amount-input-error')}
            >
              {amount.errorText}
            </Text>
          )}
        </View>
      </View>
    </NativeView>
  );
}
