/*
 * Binds the PIN lookup to the registered address and reports the state as filled when a lookup
 * sets it.
 */
import type { TextFieldProps } from '#/shared/forms/TextField';
import { PinField } from './PinField';
import { useFieldEvents } from './useFieldEvents';

export function RegisteredPinField(props: Omit<TextFieldProps, 'onChange'>) {
  const { trackFilled } = useFieldEvents('State', 'Picker');
  return <PinField {...props} place="Registered" onStateFilled={trackFilled} />;
}
