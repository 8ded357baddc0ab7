/*
 * Shows a large amount field that keeps its own text, starting from the caller's value and then
 * following what is typed. An edit passes through typeAmount to changeText, which stores the text
 * and reports it. Leaving the field completes the text by the same road, and then tracks the
 * event.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { TextInput } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { completeAmount, typeAmount } from '#/core/formats/typedAmount';
import { noFocusRing } from '#/platform/accessibility/keyboardFocus';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

interface AmountInputProps {
  /** Receives every new text, and the first one when the field is first shown. */
  onChange: (text: string) => void;
  onBlur?: () => void;
  value?: number | string;
  placeholder?: string;
  disabled?: boolean;
  testId?: string;
  screenName?: AppScreenName;
  autoFocus?: boolean;
  accessibilityLabel?: string;
}

export function AmountInput(props: AmountInputProps) {
  const { onChange, onBlur, value = '', placeholder = '0.00', disabled = false } = props;
  const { testId = 'pl-create-amount-input', autoFocus = true, accessibilityLabel } = props;
  const { screenName = AppScreenNames.CREATE_PAYMENT_LINK } = props;
  const theme = useTheme();
  const callerText = completeAmount(String(value));
  // The value is read into the state just once, so a later one doesn't replace a text that stands
  // here; it shows through while this text is empty. A value of 0 starts as '', which is also what
  // the first report carries.
  const [text, setText] = useState(value === 0 ? '' : callerText);

  // An effect event reads onChange and text without being a dependency, so the effect below can
  // keep its empty list and report at mount alone.
  const reportFirstText = useEffectEvent(() => onChange(text));
  useEffect(() => {
    reportFirstText();
  }, []);

  const changeText = (newText: string) => {
    // Without this, leaving a field whose text is already complete would report the same text
    // again.
    if (newText === text) return;
    setText(newText);
    onChange(newText);
  };

  // The caller's onBlur runs before the completed text is reported through onChange.
  const handleBlur = () => {
    onBlur?.();
    changeText(completeAmount(text));
    AnalyticsTracker.track({
      objectName: 'Payment Amount',
      actionName: 'Filled',
      screen: screenName,
    });
  };

  return (
    <TextInput
      value={text || callerText}
      onChangeText={(typed) => changeText(typeAmount(text, typed))}
      onBlur={handleBlur}
      placeholder={placeholder}
      placeholderTextColor={getColor(theme, 'shade.950')}
      editable={!disabled}
      autoFocus={autoFocus}
      accessibilityLabel={accessibilityLabel}
      keyboardType="numeric"
      returnKeyType="done"
      contextMenuHidden
      testID={testId}
      style={[
        {
          width: '100%',
          fontFamily: theme.quarlOld.fonts.family.lato.bold,
          fontSize: theme.quarlOld.fonts.size.xxxlarge,
          color: getColor(theme, disabled ? 'shade.600' : 'shade.980'),
        },
        noFocusRing,
      ]}
    />
  );
}
