/*
 * Asks for the street address, PIN, state and city of one of the merchant's two addresses. The
 * form names are built from `place`: with `Operation`, the PIN is stored under
 * `businessOperationPin`. Since each part is an `ActivationFormField`, this has to stand in an
 * `ActivationCard`, which also decides through its `clarificationFields` which parts are drawn.
 */
import type { ComponentType } from 'react';
import { STATE_OPTIONS } from '#/features/activation/record/states';
import { useTranslation } from '#/i18n/i18n';
import { ChoiceField } from '#/shared/forms/ChoiceField';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField, type TextFieldProps } from '#/shared/forms/TextField';
import { ActivationFormField } from './ActivationFormField';

type AddressFieldsProps = {
  /** Which of the merchant's addresses. */
  place: 'Registered' | 'Operation';
  /** What analytics calls the first line. */
  eventName: string;
  /**
   * Draws the PIN input. The registered address passes `RegisteredPinField` and the operation
   * address a plain `TextField`. The type leaves out `onChange`, so a component that handles
   * changes itself fits here too.
   */
  PinField: ComponentType<Omit<TextFieldProps, 'onChange'>>;
};

/**
 * The names and focus handlers come from `ActivationFormField`; the state picker maps them to
 * opening and choosing.
 */
export function AddressFields({ place, eventName, PinField }: AddressFieldsProps) {
  const { t } = useTranslation();
  return (
    <>
      <ActivationFormField name={`business${place}Address`} eventName={eventName}>
        {(field) => (
          <TextField
            {...field}
            label={t('activation.registeredAddressInputLabel')}
            autoCapitalize="none"
          />
        )}
      </ActivationFormField>
      <ActivationFormField name={`business${place}Pin`} eventName="Pin">
        {(field) => (
          <PinField
            {...field}
            label={t('activation.pincodeInputLabel')}
            type="number"
            edit={removeSeparators}
          />
        )}
      </ActivationFormField>
      <ActivationFormField name={`business${place}State`} eventName="State" fieldType="Picker">
        {({ name, onFocus, onBlur }) => (
          <ChoiceField
            name={name}
            label={t('activation.statePickerInputLabel')}
            title={t('activation.statePickerInputLabel')}
            data={STATE_OPTIONS}
            onOpen={onFocus}
            onSelect={onBlur}
          />
        )}
      </ActivationFormField>
      <ActivationFormField name={`business${place}City`} eventName="City">
        {(field) => (
          <TextField {...field} label={t('activation.cityInputLabel')} autoCapitalize="none" />
        )}
      </ActivationFormField>
    </>
  );
}
