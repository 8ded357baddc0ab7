import { useRef, useState } from 'react';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { isValidEmail, isValidEmailOrPhone, isValidPhone } from '#/features/auth/validators';
import { whenIdle } from '#/platform/whenIdle';
import type { TextInputRef } from '#/quarl/old/TextInput';
import { usePhoneNumberPicker } from './usePhoneNumberPicker';

type ContactEntryOptions = {
  screen: AppScreenName;
  /** Shown once an entry can't become a number or an address any more. */
  invalidText: string;
};

/** The field in which somebody says who they are, by mobile number or e-mail address. */
export function useContactEntry({ screen, invalidText }: ContactEntryOptions) {
  const { getPhoneNumberFromDevice } = usePhoneNumberPicker(screen);
  const [entry, setEntry] = useState('');
  const [errorText, setErrorText] = useState('');
  const field = useRef<TextInputRef>(null);
  const isFocused = useRef(false);

  function handleChange(text: string) {
    // Keyboards like to add a blank, which nobody sees, and which isn't sent.
    const contact = text.trim();
    const isValid = isValidPhone(contact) || isValidEmail(contact);
    setEntry(text);
    setErrorText(isValidEmailOrPhone(contact) && !isValid ? invalidText : '');
  }

  async function handleFocus() {
    isFocused.current = true;
    setErrorText('');
    const phone = await getPhoneNumberFromDevice();
    if (phone) handleChange(phone);
    // The phone's list of numbers has taken the focus, which returns to the field.
    else if (!isFocused.current) whenIdle(() => field.current?.focus());
  }

  function handleBlur() {
    isFocused.current = false;
  }

  return {
    entry,
    errorText,
    setErrorText,
    fieldProps: {
      ref: field,
      value: entry,
      errorText,
      onChange: handleChange,
      onFocus: handleFocus,
      onBlur: handleBlur,
      autoCapitalize: 'none',
      autoComplete: 'username',
    } as const,
  };
}
