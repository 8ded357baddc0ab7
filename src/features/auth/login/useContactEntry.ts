import { useRef } from 'react';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { isValidEmail, isValidEmailOrPhone, isValidPhone } from '#/features/auth/validators';
import { whenIdle } from '#/platform/whenIdle';
import { useJudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { usePhoneNumberPicker } from './usePhoneNumberPicker';

type ContactEntryOptions = {
  screen: AppScreenName;
  /** Shown once an entry can't become a number or an address any more. */
  invalidText: string;
};

/** The field in which somebody says who they are, by mobile number or e-mail address. */
export function useContactEntry({ screen, invalidText }: ContactEntryOptions) {
  const { getPhoneNumberFromDevice } = usePhoneNumberPicker(screen);
  const isFocused = useRef(false);

  function findMistake(text: string) {
    // Keyboards like to add a blank, which nobody sees, and which isn't sent.
    const contact = text.trim();
    const isValid = isValidPhone(contact) || isValidEmail(contact);
    return isValidEmailOrPhone(contact) && !isValid ? invalidText : '';
  }

  const entry = useJudgedEntry('', findMistake);
  const { ref, onChange, onFocus, onBlur, errorText } = entry.fieldProps;

  async function handleFocus() {
    isFocused.current = true;
    onFocus();
    const phone = await getPhoneNumberFromDevice();
    if (phone) onChange(phone);
    // The phone's list of numbers has taken the focus, which returns to the field.
    else if (!isFocused.current) whenIdle(() => ref.current?.focus());
  }

  function handleBlur() {
    isFocused.current = false;
    onBlur();
  }

  return {
    ...entry,
    fieldProps: {
      ref,
      value: entry.value,
      errorText,
      onChange,
      onFocus: handleFocus,
      onBlur: handleBlur,
      submitBehavior: 'submit',
      autoCapitalize: 'none',
      autoComplete: 'username',
    } as const,
  };
}
