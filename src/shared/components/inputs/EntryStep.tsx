import type { ComponentProps, ReactNode } from 'react';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Button } from '#/quarl/old/Button';
import { TextInput } from '#/quarl/old/TextInput';
import type { JudgedEntry } from './useJudgedEntry';

type FieldProps = ComponentProps<typeof TextInput>;
type ButtonProps = ComponentProps<typeof Button>;

export type EntryStepProps = {
  entry: JudgedEntry;
  /** Checks the text before it is sent to the server. */
  isValid: (text: string) => boolean;
  invalidText: string;
  /** True while a request is under way, which disables the field, the button and the Return key. */
  isBusy: boolean;
  /** Called at each press, also if the text is invalid and nothing is sent. */
  onPress?: () => void;
  onSubmit: (text: string) => void;
  field: Omit<FieldProps, 'ref' | 'value' | 'errorText' | 'disabled' | 'onSubmit'>;
  button: Omit<ButtonProps, 'onClick'>;
  /** Between the field and the button. */
  children?: ReactNode;
};

/** One field, and the button that has the server judge what stands in it. */
export function EntryStep(props: EntryStepProps) {
  const { entry, isValid, invalidText, isBusy, field, button, children } = props;
  const { value, fieldProps } = entry;

  function handleSubmit() {
    if (isBusy) return;
    props.onPress?.();
    if (!isValid(value)) return entry.refuseText(invalidText);
    entry.clearError();
    dismissKeyboard();
    props.onSubmit(value);
  }

  return (
    <>
      <TextInput
        autoCapitalize="none"
        autoFocus
        returnKeyType="done"
        submitBehavior="submit"
        onChange={fieldProps.onChange}
        {...field}
        ref={fieldProps.ref}
        value={value}
        errorText={fieldProps.errorText}
        onFocus={() => {
          fieldProps.onFocus();
          field.onFocus?.();
        }}
        onBlur={() => {
          fieldProps.onBlur();
          field.onBlur?.();
        }}
        onSubmit={handleSubmit}
        disabled={isBusy}
      />
      {children}
      <Button
        size="large"
        block
        {...button}
        disabled={isBusy || (button.disabled ?? !value)}
        onClick={handleSubmit}
      />
    </>
  );
}
