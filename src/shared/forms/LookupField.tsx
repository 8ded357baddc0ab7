import { getIn } from 'formik';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/old/Link';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { removeSeparators } from './removeSeparators';
import { TextField, type TextFieldProps } from './TextField';
import { useFormContext } from './useFormContext';
import { type LookupOptions, useLookup } from './useLookup';
import { useWorkInForm } from './useWorkInForm';

type LookupFieldProps<Answer> = Omit<TextFieldProps, 'onChange'> &
  Pick<LookupOptions<Answer>, 'ask' | 'onFound' | 'onRefused'> & {
    /** Whether a text is worth asking about. */
    isComplete: (text: string) => boolean;
    askingText: string;
    describe?: (answer: Answer) => string;
    /** Asks about the text with which the form begins, too, not only about what is typed. */
    asksUntyped?: boolean;
    /** The field's error when the server doesn't know the text. Without it there is no error. */
    refusedText?: string;
  };

/** A text about which the server knows more, such as a PIN code or an IFSC. */
export function LookupField<Answer>(props: LookupFieldProps<Answer>) {
  const {
    isComplete,
    ask,
    onFound,
    onRefused,
    askingText,
    describe,
    refusedText,
    asksUntyped,
    ...fieldProps
  } = props;
  const { t } = useTranslation();
  const { values, setFieldError, setFieldTouched } = useFormContext();
  const text = String(getIn(values, fieldProps.name) ?? '').trim();
  const { lookup, lookUp } = useLookup(text, {
    ask,
    onFound,
    onRefused: (message) => {
      onRefused?.(message);
      if (!refusedText) return;
      setFieldTouched(fieldProps.name);
      setFieldError(fieldProps.name, refusedText);
    },
  });

  // The form's button waits for the answer, else a quick press could send an unknown PIN code.
  useWorkInForm(lookup?.status === 'asking');

  const askUntyped = useEffectEvent(() => {
    if (asksUntyped && !lookup && isComplete(text)) lookUp(text);
  });
  useEffect(() => askUntyped(), [text]);

  const helpText =
    (lookup?.status === 'asking' && askingText) ||
    (lookup?.status === 'found' && describe?.(lookup.answer)) ||
    fieldProps.helpText;

  return (
    <View gap={0.5}>
      <TextField
        edit={removeSeparators}
        {...fieldProps}
        helpText={lookup?.status === 'lost' ? undefined : helpText}
        onChange={(typed) => {
          if (isComplete(typed.trim())) lookUp(typed.trim());
        }}
      />
      {lookup?.status === 'lost' && (
        <Text size="xsmall" color="shade.960" accessibilityRole="alert">
          {`${t('common.somethingWentWrong')}. `}
          <Link size="xsmall" onClick={() => lookUp(text)}>
            {t('error.retryButtonText')}
          </Link>
        </Text>
      )}
    </View>
  );
}
